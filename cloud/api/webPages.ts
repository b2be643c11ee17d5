/*
 * Holds the small web pages that the app opens in a browser, and translates them as they are
 * served. Each page is a constant string that starts with the shared head. pageAt picks one by its
 * address and passes each text between two tags through pageText, which looks it up in the JSON
 * table. The English text itself is the key, so rewording a page loses its translation until the
 * table is changed too.
 */
import webPageTexts from './webPageTexts.json' with { type: 'json' };

/**
 * Ends after the styles and leaves the document open, so each page adds its content and the
 * closing html tag. A body tag is optional in HTML, and only outsidePage writes one, to centre its
 * text.
 */
const head = (title: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  body { margin: 0; padding: 64px 24px 24px; font: 16px/1.5 Lato, sans-serif; color: #313131; background: #fff }
  h1 { font-size: 28px; margin: 0 0 24px }
  dt { color: #6b6b6b; font-size: 14px } dd { margin: 0 0 16px; overflow-wrap: anywhere }
  button { font: bold 17px Lato, sans-serif; padding: 14px 32px; border: 0; border-radius: 28px; background: #0A648B; color: #fff }
</style>`;

/** A page of somebody else's, on which a person is asked or told something. */
export const outsidePage = (title: string, content: string) => ({
  contentType: 'text/html',
  body: `${head(title)}
<body style="text-align: center">
<h1>${title}</h1>
${content}
</html>`,
});

/** The CRM's page of a person's own data. It learns who it's for from the part of its address that no server sees. */
const profilePage = `${head('My data')}
<h1>My data</h1>
<dl id="data">Loading …</dl>
<script>
  const token = new URLSearchParams(location.hash.slice(1)).get('access_token');
  const data = document.getElementById('data');
  fetch('/crm/me', { headers: { Authorization: 'Bearer ' + token } })
    .then((answer) => (answer.ok ? answer.json() : Promise.reject(answer.status)))
    .then((person) => {
      data.replaceChildren(...Object.entries(person).flatMap(([name, value]) => {
        const [term, text] = [document.createElement('dt'), document.createElement('dd')];
        term.textContent = name;
        text.textContent = value || '–';
        return [term, text];
      }));
    })
    .catch(() => { data.textContent = 'Your data can\\'t be shown right now.'; });
</script>
</html>`;

/**
 * The paragraph's line break is only for reading here. Its key in the table is the whole paragraph
 * on one line, with a space in place of the break.
 */
const accessibilityPage = `${head('Accessibility')}
<h1>Accessibility</h1>
<p>Our appliances and this app are made for everybody. Text grows with the size that you have set on your phone, and a
screen reader finds every control.</p>
<p>Something gets in your way? Write to help@kuv.example.</p>
</html>`;

/**
 * The title and the heading have the same text, so one entry in the table translates both.
 */
const termsPage = `${head('Terms and conditions')}
<h1>Terms and conditions</h1>
<p>With your account you may see and run your appliances, and those that others share with you. Keep your password to
yourself. You can delete your account at any time.</p>
</html>`;

/**
 * Each term and each description is a text of its own for the translation. A tag inside a
 * description would split it into several keys.
 */
const refrigeratorPrivacyPage = `${head('Privacy notice')}
<h1>Your refrigerator and your data</h1>
<dl>
<dt>Shopping</dt><dd>We keep the supermarkets and days that you choose. Your position goes to the places search when you
look for a supermarket. Your phone itself notices an arrival, and tells us only that the fridge should cool.</dd>
<dt>Hot weather</dt><dd>We look up the forecast for the area of your home.</dd>
<dt>Daily habits</dt><dd>We keep the time at which your fridge cools ahead.</dd>
<dt>Personal temperature</dt><dd>We keep your profile and the size of your household.</dd>
</dl>
<p>You can switch each of them off at any time. To have the data deleted, write to help@kuv.example.</p>
</html>`;

const licencePage = `${head('Licence agreement')}
<h1>Licence agreement</h1>
<p>You may use this app on your own devices, as long as you like. It stays ours.</p>
</html>`;

/**
 * The repeated "40 seeds" needs just one entry in the table, as each occurrence is looked up by
 * its text.
 */
const missionsPage = `${head('Your missions')}
<h1>Your missions</h1>
<dl>
<dt>40 seeds</dt><dd>Wash one load at 30 °C instead of 40.</dd>
<dt>40 seeds</dt><dd>Run the dishwasher only when it's full, for a week.</dd>
<dt>40 seeds</dt><dd>Clean the dryer's filter after each load.</dd>
</dl>
</html>`;

const providerPage = `${head('Your energy provider')}
<h1>You are signed in</h1>
<p>Kuv may now read your prices and plan your appliances' starts. Go back to the app to finish.</p>
</html>`;

/**
 * The price is part of the translated text, so a change here has to be made in the table's key and
 * its translations too.
 */
const subscriptionPage = `${head('Your tank pass')}
<h1>Your tank pass</h1>
<dl>
<dt>Plan</dt><dd>Refills for four tanks, sent before they run out.</dd>
<dt>Price</dt><dd>9.90 € a month. You can pause it or end it at any time.</dd>
<dt>Questions</dt><dd>Write to help@kuv.example.</dd>
</dl>
</html>`;

/** By the first part of their address. */
const pages: Readonly<Record<string, string | undefined>> = {
  profile: profilePage,
  accessibility: accessibilityPage,
  missions: missionsPage,
  provider: providerPage,
  subscriptions: subscriptionPage,
  terms: termsPage,
  licence: licencePage,
  'refrigerator-privacy': refrigeratorPrivacyPage,
};

/** Translates a text of these pages to the browser's language, or keeps it. */
export function pageText(text: string, acceptLanguage = '') {
  // Only the first two characters of the header count, so "de-CH,de;q=0.9" selects "de". An
  // unknown language or a text without a translation returns the text as it is, and a gap in the
  // table shows English.
  const texts: Partial<Record<string, Partial<Record<string, string>>>> = webPageTexts;
  return texts[acceptLanguage.slice(0, 2)]?.[text] ?? text;
}

/**
 * Leaves out anything with braces, which keeps the styles and the profile page's script from being
 * taken for text. Page texts therefore can't contain braces themselves.
 */
const betweenTags = />([^<>{}]+)</g;

/**
 * Only the first part of the address counts: "terms/app" shows the terms. An unknown page gives
 * undefined, on which the CRM goes on to its other answers. The replacement is a function, so a
 * dollar sign in a translation has no special meaning. White space between two tags is matched too
 * and trimmed away.
 */
export const pageAt = (address: string, acceptLanguage?: string) =>
  pages[address.split('/')[0] ?? '']?.replace(
    betweenTags,
    (_, text: string) => `>${pageText(text.trim().replaceAll('\n', ' '), acceptLanguage)}<`,
  );
