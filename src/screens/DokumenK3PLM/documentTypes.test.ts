/*
 * Checks the list of types and the filter by type on one small set of documents.
 */
import { expect, test } from '@playwright/test';
import type { K3PlmDocument } from '@/services/documentLibrary';
import { documentsOfType, typesOf } from './documentTypes';

/**
 * Each id is the place in the list, so the expected strings below name positions.
 */
const documents = ['Prosedur Darurat', 'Formulir', 'PROSEDUR', '', 'Formulir'].map(
  (doc_type, place) => ({ doc_id: String(place), doc_type }) as K3PlmDocument,
);

test('types come once, in the order of the documents', () =>
  expect(typesOf(documents)).toEqual(['Prosedur Darurat', 'Formulir', 'PROSEDUR']));

// 'PROSEDUR' finds 0 as well as 2, as case is ignored and part of a name is enough; the longer
// 'Prosedur Darurat' finds only 0.
for (const [type, ids] of [
  ['', '0 1 2 3 4'],
  ['Formulir', '1 4'],
  ['PROSEDUR', '0 2'],
  ['Prosedur Darurat', '0'],
] as const)
  test(`the type "${type}" shows the documents ${ids}`, () =>
    expect(
      documentsOfType(documents, type)
        .map(({ doc_id }) => doc_id)
        .join(' '),
    ).toBe(ids));
