/** Screens hold "2027-01-31", the server writes "31-01-2027": this turns each into the other. */
export const turnDate = (date: string) => date.split('-').toReversed().join('-');
