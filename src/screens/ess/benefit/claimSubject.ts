/** The `subject` of whatever changes or sends a medical claim. Both pages that do so take it: only one thing happens at a time. */
export const claimSubject = (id: unknown) => `claim ${id}`;
