/** The device, or the browser, has nothing for what was asked. Screens can say so. */
export class NotPossibleHere extends Error {
  constructor(message = 'Not possible here') {
    super(message);
    this.name = 'NotPossibleHere';
  }
}
