/*
 * The visits to the document pages, two of which need parameters to open.
 */
import type { Visit } from '../visit.ts';

/**
 * Both links end in the `id`; change them together.
 */
const signingDocument = {
  id: '4100',
  title: 'Perjanjian Kerja',
  category: 'Perjanjian',
  status: 'YOUR_TURN',
  deadline: '2026-03-07',
  previewDocumentUrl: 'https://documents.practice/preview/4100.pdf',
  urlLink: 'https://documents.practice/sign/4100',
};

/**
 * The last two entries share one record.
 */
export const documentPages: Visit[] = [
  { route: 'Documents' },
  { route: 'DocumentDetail', params: { document: signingDocument } },
  { route: 'DocumentWebView', params: { url: signingDocument.urlLink, title: signingDocument.title } },
];
