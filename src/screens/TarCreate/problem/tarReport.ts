import type { PickedFile } from '@/platform/types';
import type { DataUnitOption, TarAttachment, TarReport } from '@/services/fin/technicalReports';
import { IN_DOUBT, isInDoubt, RequestFailure } from '@/services/http';
import { _getTanggal, toInstant } from '@/utils/date';
import { failureText, refusalOf } from '@/utils/failure';
import type { TarUnitInput } from '../unitInput';

/** What is written of the breakdown, as typed. */
export const noDetailInfo = {
  issue: '',
  failureAnalysis: '',
  recomendationPreventiveAction: '',
  correctionMade: '',
  /** In hours. */
  timeCorrectionMade: '',
  supervisorName: '',
  /** The supervisor's. */
  nrp: '',
};

export type TarDetailInfo = typeof noDetailInfo;

/** What a section gets that writes into it. */
export type DetailInfoProps = {
  handleSetDetailInfo: (key: keyof TarDetailInfo, text: string) => void;
  value: string;
};

/** A part that has failed, as typed. */
export const noMainPart = { partName: '', partNumber: '', qty: '', remarkProblem: '' };

export type TarMainPart = typeof noMainPart;

export type TarEntries = {
  unitInput: TarUnitInput;
  idBreakDown: DataUnitOption['originalId'];
  codeNumber: string;
  mainParts: TarMainPart[];
  detailInfo: TarDetailInfo;
  selectedImages: PickedFile[];
};

export const isFilled = (texts: Record<string, string>) => Object.values(texts).every((text) => text !== '');

/** Whether everything is there that a report needs. */
export const isComplete = ({ mainParts, selectedImages, detailInfo: { nrp: _, ...texts } }: TarEntries) =>
  mainParts.length > 0 && selectedImages.length > 0 && isFilled(texts);

/** The decimal comma is what an Indonesian keypad offers. */
function readNumber(text: string) {
  const value = Number(text.replace(',', '.'));
  return Number.isFinite(value) ? value : null;
}

/** The moment itself, unless its universal time would name another day than the one that the user has seen. */
function toReportDate(date: Date) {
  const day = _getTanggal(date);
  const moment = date.toISOString();
  return moment.startsWith(day) ? moment : toInstant(day);
}

/** What goes up, with the photos as the service has named them. */
export function toTarReport(
  { unitInput, idBreakDown, codeNumber, mainParts, detailInfo }: Omit<TarEntries, 'selectedImages'>,
  attachments: TarAttachment[],
): TarReport {
  return {
    issue: detailInfo.issue,
    failureAnalysis: detailInfo.failureAnalysis,
    recomendationPreventiveAction: detailInfo.recomendationPreventiveAction,
    correctionMade: detailInfo.correctionMade,
    timeCorrectionMade: readNumber(detailInfo.timeCorrectionMade),
    supervisorName: detailInfo.nrp,
    date: toReportDate(unitInput.date),
    hourMeter: readNumber(unitInput.hourMeter),
    odoMeter: readNumber(unitInput.odoMeter),
    idBreakdown: idBreakDown,
    codeNumber,
    mainParts: mainParts.map(({ partName, partNumber, qty, remarkProblem }) => ({
      partName,
      partNumber,
      qty: readNumber(qty),
      remarkProblem,
    })),
    attachments,
  };
}

/** A photo as the service takes it. Its file is named by the end of its path: the names that phones give repeat. */
export function toTarImage({ uri, name }: PickedFile): PickedFile {
  const extension = /\.([^.]+)$/.exec(name)?.[1] ?? 'jpg';
  return {
    uri: uri.replace(/^\//, 'file:///'),
    name: uri.replace(/.*\//, '') || `upload.${extension}`,
    type: `image/${extension === 'jpg' ? 'jpeg' : extension}`,
  };
}

/** Why a report has not been filed, or nobody knows whether it has. */
export function explainFailure(failure: unknown) {
  const { status, code } = failure instanceof RequestFailure ? failure : {};
  const doubt = isInDoubt(failure) ? IN_DOUBT : '';
  const refused = `Gagal menambahkan TAR. ${doubt || 'Silakan coba lagi.'}`;
  if (status) return refusalOf(failure) || refused;
  if (code) return `Tidak ada respons dari server. Periksa koneksi Anda. ${doubt}`.trim();
  return failureText(failure, refused);
}
