// Only rxjs needs tslib, for async iterables and streams, which nothing here turns into an observable. With the whole of
// it, a browser would load 4 kB more before the sign-in.
function unavailable() {
  throw new Error('Observables can’t be made of async iterables and streams');
}

export {
  unavailable as __asyncGenerator,
  unavailable as __asyncValues,
  unavailable as __await,
  unavailable as __awaiter,
};
