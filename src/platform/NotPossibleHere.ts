/** The device or the browser doesn't support the call. Screens can show this to the person. */
export class NotPossibleHere extends Error {
  constructor(message = 'Not possible here') {
    super(message);
    this.name = 'NotPossibleHere';
  }
}
