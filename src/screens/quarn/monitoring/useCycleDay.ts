import { useState } from 'react';
import { useLoad } from '@/components/kit';
import { _getTanggal } from '@/utils/date';

/** The sites' domains are "tvo-", the site's code and ".alt". */
const siteCodeOf = (publicName: string) => publicName.slice(4, -4).toUpperCase();

/**
 * One day of a site's cycles, which a press on the site's chip loads. Another day, once confirmed, waits in its pill: what is
 * on show stays, and only the site and the answer count as not loaded any more. `load` lasts from drawing to drawing.
 */
export function useCycleDay<Answer>(load: (date: string, publicName: string) => Promise<Answer>) {
  const [date, setDate] = useState(() => _getTanggal(new Date()));
  const [asked, setAsked] = useState<{ date: string; publicName: string }>();
  const [loaded, setLoaded] = useState<{ date: string; site: string; answer: Answer }>();
  const { data, isLoading } = useLoad(async () => {
    if (!asked) return;
    const answer = await load(asked.date, asked.publicName);
    setLoaded({ date: asked.date, site: siteCodeOf(asked.publicName), answer });
    return answer;
  }, [asked, load]);
  return {
    date,
    confirm: (day: Date) => {
      setDate(_getTanggal(day));
      setLoaded(undefined);
    },
    /** The public domain of the site to ask. */
    ask: (publicName = '') => setAsked({ date, publicName }),
    isLoading: isLoading && asked !== undefined,
    /** On show, whatever day is confirmed by now. */
    data,
    /** The last success since a day was confirmed: it outlasts a failure, but doesn't count for a day confirmed meanwhile. */
    loaded: loaded?.date === date ? loaded : undefined,
  };
}
