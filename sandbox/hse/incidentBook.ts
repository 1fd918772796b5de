/** An accident or a near miss. */
type Incident = {
  nrp: string;
  site: string;
  kind: string;
  place: string;
  time: string;
  people: string[];
  description: string;
  units: string[];
  photo?: File;
};

/** What all sites have reported to the head office, the newest last. */
export const incidentBook = () => ({ incidents: [] as Incident[] });
