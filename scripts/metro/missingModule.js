// Takes the place of an import that leads nowhere, in development only.
throw new Error('An imported file is missing. The terminal of "npm start" names it.');
