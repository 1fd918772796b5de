/*
 * Loads the documents of the current site and shows them in a library with a filter by type. A new
 * site loads again. The choices come from the whole list and not from the filtered one, so
 * choosing a type does not take the others away.
 */
import { useMemo, useState } from 'react';
import { DocumentLibrary } from '@/components/documents/DocumentLibrary';
import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { siteNameOf } from '@/context/useSites';
import { getK3PlmDocuments, type K3PlmDocument } from '@/services/documentLibrary';
import { documentsOfType, typesOf } from './documentTypes';
import { K3PlmCard } from './K3PlmCard';

/**
 * One shared array: a fresh `[]` on each render would make both memos below run again.
 */
const none: K3PlmDocument[] = [];

const describe = ({ doc_id, doc_title, attachment }: K3PlmDocument) => ({
  id: doc_id,
  title: doc_title,
  url: attachment,
});

/** How the site works safely, to be read on the spot. */
export function DokumenK3PLM() {
  const site = useApp(siteNameOf);
  const { data: documents = none } = useLoad(() => getK3PlmDocuments(site), [site]);
  // '' stands for all, and `typesOf` never offers it as a type.
  const [type, setType] = useState('');
  const types = useMemo(() => typesOf(documents), [documents]);
  const listed = useMemo(() => documentsOfType(documents, type), [documents, type]);
  return (
    <DocumentLibrary
      title="Dokumen K3PLM"
      subtitle="K3 & PLM Document Management"
      documents={listed}
      describe={describe}
      Card={K3PlmCard}
      emptyText="Dokumen tidak ditemukan"
      filter={{ label: 'Document Type', all: 'All Documents', options: types, chosen: type, onChoose: setType }}
      staysAfterFailure
    />
  );
}
