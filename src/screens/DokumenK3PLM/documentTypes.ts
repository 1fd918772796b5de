import type { K3PlmDocument } from '@/services/documentLibrary';

/** The types that there are, in the order in which they first come. */
export const typesOf = (documents: K3PlmDocument[]) =>
  [...new Set(documents.map(({ doc_type }) => doc_type))].filter(Boolean);

/** Those of a type, and of every type whose name contains it: "Prosedur" shows "Prosedur Darurat" as well. "" shows all. */
export function documentsOfType(documents: K3PlmDocument[], type: string) {
  const wanted = type.toLowerCase();
  return documents.filter(({ doc_type }) => doc_type.toLowerCase().includes(wanted));
}
