import { siteHost } from '@/config/site';
import { path } from '@/utils/path';
import { listOf, recordOf, textOf } from '@/utils/reply';
import { http } from '../http';
import { amountOf } from './claims';

/** An outpatient treatment that the company has paid without cash. */
export type RawatJalanItem = {
  /** Shared by the treatments of one patient on one day. */
  id: string;
  tanggal: string;
  namaPasien: string;
  namaKlinik: string;
  biayaPengobatan: string;
  jenisPengobatan: string;
};

/** Ten treatments of an employee, from a service of the site with the given public domain. Pages count from 1. */
export async function fetchTreatments(publicName: string, nrp: string, page: number) {
  const host = siteHost('cashlessTreatments', publicName);
  const reply = await http.get(host + path`/treatment-patients/report?nrp=${nrp}&page=${page}&limit=${10}`);
  const { data, meta } = recordOf(reply.data);
  const { currentPage, totalPage, totalData } = recordOf(meta);
  const items = listOf(data).map(({ date, patient_name, clinic, treatment_price, treatment }): RawatJalanItem => {
    const tanggal = textOf(date);
    const namaPasien = textOf(patient_name);
    return {
      id: `${tanggal}-${namaPasien}`,
      tanggal,
      namaPasien,
      namaKlinik: textOf(clinic),
      biayaPengobatan: amountOf(treatment_price),
      jenisPengobatan: textOf(treatment),
    };
  });
  return { items, hasMore: Number(currentPage) < Number(totalPage), total: Number(totalData) || 0 };
}
