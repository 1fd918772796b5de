import { useEffect } from 'react';
import { appStore } from '@/context';
import { subGroupOf } from '@/context/employee';
import { storage } from '@/platform/storage';
import { fetchOutstandingApprovals } from '@/services/approval/counts';

/** Whether the time has come for the next health declaration. The stamp is left by the last one. */
async function isDue() {
  const stamp = await storage.getItem('lastActivityReport');
  if (!stamp) return true;
  const { time, interval } = JSON.parse(stamp);
  return Date.now() >= new Date(time).getTime() + Number(interval) * 60_000;
}

async function checkLastReport() {
  const { userData } = appStore.getState();
  if ((await isDue()) && subGroupOf(userData) < 5) await fetchOutstandingApprovals(userData.nrp);
}

/** While a declaration is due, the site is asked each minute. Its answer shows nowhere yet. */
export function useReportCheck() {
  useEffect(() => {
    const check = () => void checkLastReport().catch(() => {});
    const first = setTimeout(check, 3000);
    const timer = setInterval(check, 60_000);
    return () => {
      clearTimeout(first);
      clearInterval(timer);
    };
  }, []);
}
