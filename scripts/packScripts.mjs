// Between two evils: a script for every combination of users costs hundreds of requests, and one common to all makes
// everybody load everything. Scripts are joined for as long as the requests saved outweigh what is loaded in vain.

/** A request costs a slow phone about as much as this many bytes of script. */
const REQUEST = 25_000;

/** @typedef {{ users: Set<string>, size: number, modules: object[] }} Pack */

/** What the users of `other` would load in vain. Nobody gets more than a request's worth in one step. */
function waste(pack, other) {
  const newUsers = other.users.difference(pack.users).size;
  return newUsers > 0 && pack.size > REQUEST ? Infinity : newUsers * pack.size;
}

function gain(a, b) {
  const saved = a.users.intersection(b.users).size * REQUEST;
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
