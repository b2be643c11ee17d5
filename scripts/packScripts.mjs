// One script per combination of users would cost hundreds of requests, and a single one would make everybody load all
// code. So scripts are joined while the saved requests outweigh the code that is loaded unnecessarily.

/** A request takes a slow phone about as long as downloading this many bytes of script. */
const REQUEST = 38_000;

/** Dashboards count twice, as they're opened most. */
const countOf = (users) => users.size + [...users].filter((user) => user.endsWith('-dashboard')).length;

/** @typedef {{ users: Set<string>, size: number, modules: object[] }} Pack */

/**
 * The bytes that the users of `other` would load unnecessarily. Limited to the cost of one request per user and step.
 */
function waste(pack, other) {
  const newUsers = countOf(other.users.difference(pack.users));
  return newUsers > 0 && pack.size > REQUEST ? Infinity : newUsers * pack.size;
}

function gain(a, b) {
  const saved = countOf(a.users.intersection(b.users)) * REQUEST;
  return saved && saved - waste(a, b) - waste(b, a);
}

const joined = (a, b) => ({
  users: a.users.union(b.users),
  size: a.size + b.size,
  modules: [...a.modules, ...b.modules],
});

/** @param {Pack[]} packs */
export function packScripts(packs) {
  const waiting = [...packs];
  const done = [];
  while (waiting.length > 0) {
    const smallest = waiting.sort((a, b) => b.size - a.size).pop();
    const gains = waiting.map((other) => gain(smallest, other));
    const best = gains.indexOf(Math.max(...gains));
    if (gains[best] > 0) waiting[best] = joined(waiting[best], smallest);
    else done.push(smallest);
  }
  return done;
}
