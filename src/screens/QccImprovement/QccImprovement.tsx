/*
 * Lists the improvement documents of the current site for one year or for all years. The chosen
 * year is kept here, drives the load and goes back to DocumentLibrary as its filter.
 */
import { useState } from 'react';
import { DocumentLibrary } from '@/components/documents/DocumentLibrary';
import { useLoad } from '@/components/kit';
import { useApp } from '@/context';
import { siteNameOf } from '@/context/useSites';
import { getQccDocuments, type QccDocument } from '@/services/documentLibrary';
import { QccCard } from './QccCard';

const describe = ({ qccId, title, fileActivityPlan }: QccDocument) => ({ id: qccId, title, url: fileActivityPlan });

/** Projects are planned far ahead. */
const yearsAround = (year: number) => Array.from({ length: 55 }, (_, place) => String(year - 5 + place));

/** What the site's quality circles improve. */
export function QccImprovement() {
  const site = useApp(siteNameOf);
  const [thisYear] = useState(() => new Date().getFullYear());
  // Built once from the year of the first drawing: 2025 gives "2020" to "2074", 55 entries in all.
  const [years] = useState(() => yearsAround(thisYear));
  const [year, setYear] = useState(String(thisYear));
  // An empty year asks for "all". Whatever the loader reads must also stand in the dependencies,
  // or a change would leave the old list.
  const { data: documents } = useLoad(() => getQccDocuments(site, year || 'all'), [site, year], { keepsInView: true });
  return (
    <DocumentLibrary
      title="QCC Improvement"
      subtitle="Quality Control Circle Improvement Program"
      documents={documents}
      describe={describe}
      Card={QccCard}
      filter={{ label: 'Year', all: 'All Years', options: years, chosen: year, onChoose: setYear }}
    />
  );
}
