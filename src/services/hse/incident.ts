import { site as builtInSites, getBaseUrl } from '@/config/site';
import type { PickedFile } from '@/platform/types';
import { describeFailure } from '@/utils/failure';
import { path } from '@/utils/path';
import { INCOMPLETE, recordOf, textOf } from '@/utils/reply';
import { type ServerOption, toServerOptions } from '@/utils/serverOption';
import { http, plainHttp } from '../http';
import { asMultipart, toMultipart } from '../multipart';

/** What a report of an accident can name. */
export type IncidentForm = Record<'jenisKejadian' | 'korban' | 'units' | 'lokasi', ServerOption[]> & {
  /** The user's own site, as its server calls it. */
  siteName: string;
  allowAccess: unknown;
};

/** `baseURL` is the API of the user's site on the internet. */
export async function getIncidentForm(baseURL: string, nrp: string): Promise<IncidentForm> {
  try {
    const { data } = await http.get(path`/insidenForm/${nrp}`, { baseURL });
    const { jenis_kejadian, nama, unit, lokasi, site, allow_access } = recordOf(data);
    return {
      jenisKejadian: toServerOptions(jenis_kejadian, 'value', 'text'),
      korban: toServerOptions(nama, 'nrp', 'nama'),
      units: toServerOptions(unit, 'code_number', 'code_number'),
      lokasi: toServerOptions(lokasi, 'id', 'nama'),
      siteName: textOf(site),
      allowAccess: allow_access,
    };
  } catch (failure) {
    console.warn('error fetching incident form:', describeFailure(failure));
    throw failure;
  }
}

export type IncidentSubmission = {
  nrp: string;
  site: string;
  jenis_kejadian: string;
  tempat_kejadian: string;
  /** 2024-03-07 08:05 */
  tanggal: string;
  korban: string[];
  uraian: string;
  unit: string[];
  receipt?: PickedFile;
};

/** Accidents are reported to the head office, whichever site and network the user has chosen. */
const headOffice = getBaseUrl(builtInSites, 3, true);

export async function submitIncidentReport({ korban, uraian, unit, receipt, ...event }: IncidentSubmission) {
  const { nrp, site, jenis_kejadian, tempat_kejadian, tanggal } = event;
  const body = await toMultipart({
    nrp,
    site,
    jenis_kejadian,
    tempat_kejadian,
    tanggal,
    korban: korban.join(','),
    uraian,
    ...(unit.length > 0 && { unit: unit.join(',') }),
    ...(receipt && { receipt }),
  });

  let isJson = false; // once it has been read, the JSON text "ok" looks like any other ok
  const { data } = await plainHttp.post(`${headOffice}/insiden`, body, {
    ...asMultipart,
    transformResponse(text: string) {
      try {
        const reply: unknown = JSON.parse(text);
        isJson = true;
        return reply;
      } catch {
        return text;
      }
    },
  });
  if (!isJson) throw new Error(INCOMPLETE);
  return data as unknown;
}
