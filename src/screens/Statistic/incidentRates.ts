import type { SafetyPerformanceMonth } from '@/services/safetyAnalytics';
import { colors } from '@/theme/colors';
import { safeDiv, sumOf } from '@/utils/number';

/** In a million working hours. Without hours there is no rate: it is 0. */
const rateOf = (cases: number, hours: number) => safeDiv(cases * 1_000_000, hours);

/** Every month with its rates, and with those of all months up to it. */
function toMonthlyRates(months: SafetyPerformanceMonth[]) {
  const firstPlan = months[0]?.performance.planAfr ?? 0; // where it is missing, no rate is above it
  let [cumIncident, cumNearmiss, cumWh] = [0, 0, 0];
  return months.map((month) => {
    const { nearMiss, ...incident } = month.incident;
    const { totalWorkingHour } = month.manpower;
    const planAfr = month.performance.planAfr || 0;
    // Lost-time injuries aren't among them: they are counted on their own.
    const incItem =
      incident.fatality +
      incident.medicalTreatmentInjury +
      incident.firstAidInjury +
      incident.propertyDamage +
      incident.fireCase;

    cumIncident += incItem;
    cumNearmiss += nearMiss;
    cumWh += totalWorkingHour;
    const accAfr = rateOf(cumIncident, cumWh);
    return {
      ...month,
      planAfr,
      incItem,
      afr: rateOf(incItem, totalWorkingHour),
      tifr: rateOf(incItem + nearMiss, totalWorkingHour),
      cumIncident,
      cumNearmiss,
      cumWh,
      accAfr,
      accTifr: rateOf(cumIncident + cumNearmiss, cumWh),
      /** The table holds all months against the plan of the first one, the chart each against its own. */
      textColor: accAfr > firstPlan ? 'red' : 'green',
      barColor: accAfr > planAfr ? 'red' : colors.forestBlue,
    };
  });
}

export type MonthlyRates = ReturnType<typeof toMonthlyRates>[number];

function toTotals(name: string, months: SafetyPerformanceMonth[]) {
  const incidents = months.map(({ incident }) => incident);
  const hazards = months.map(({ hazard }) => hazard);
  return {
    name,
    mainWh: sumOf(
      months.map(({ manpower }) => manpower),
      'regularWorkingHour',
    ),
    nm: sumOf(incidents, 'nearMiss'),
    fire: sumOf(incidents, 'fireCase'),
    pd: sumOf(incidents, 'propertyDamage'),
    fai: sumOf(incidents, 'firstAidInjury'),
    mti: sumOf(incidents, 'medicalTreatmentInjury'),
    lti: sumOf(incidents, 'lostTimeInjury'),
    fatal: sumOf(incidents, 'fatality'),
    tta: sumOf(hazards, 'ttaReport'),
    kta: sumOf(hazards, 'ktaReport'),
  };
}

/** What happened at a site in a whole period. */
export type SiteIncidentTotals = ReturnType<typeof toTotals>;

/** All that is shown of a site. Its totals are left out where nobody has worked. */
export function toIncidentRates(jobsite: string, months: SafetyPerformanceMonth[]) {
  const totals = toTotals(jobsite, months);
  return { jobsite, sheData: toMonthlyRates(months), totals: totals.mainWh > 0 ? totals : undefined };
}

export type IncidentRates = ReturnType<typeof toIncidentRates>;
