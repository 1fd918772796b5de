/*
 * Draws the filing page for whichever report definition it is given and sends what was entered.
 * Entries live in one `values` object keyed by field name; the field components, the photo and the
 * loaded questions write to it through `enter`, and `answer` changes single checklist rows. The
 * lists of choices load first, then, once the choice that a checklist depends on is made, its
 * questions. `canSend` decides from `values` whether the send bar appears, and pressing it turns
 * `values` into the parts that `submitReport` takes.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  anySize,
  BackChevron,
  EvidenceField,
  evidenceSize,
  LoadedContent,
  ScrollingPage,
  SendBar,
  useLoad,
  useSending,
} from '@/components/kit';
import { appStore, useApp } from '@/context';
import { publicApiOf } from '@/context/useSites';
import { fetchQuestions, fetchReportLists, submitReport } from '@/services/hse/safetyReports';
import { colors } from '@/theme/colors';
import { toChecklist } from '@/utils/checklist';
import { _getTanggal } from '@/utils/date';
import { describeFailure, failureText } from '@/utils/failure';
import type { Reply } from '@/utils/reply';
import type { ServerOption } from '@/utils/serverOption';
import { Questions } from './Questions';
import { ReportField } from './ReportField';
import { canSend, type Field, isShown, type Question, type Report, toLists, type Values } from './report';

const warn = (failure: unknown) => console.warn('Report form:', describeFailure(failure));

/** Whatever network the user has chosen, reports go over the internet. */
const publicApi = () => publicApiOf(appStore.getState());

/**
 * `toLists` runs inside the awaited work, so anything it throws on an incomplete reply rejects
 * this promise just as a failed request would, instead of breaking a render.
 */
const fetchLists = async (report: Report, nrp: string) =>
  toLists(report, await fetchReportLists(report.form, nrp, report.isOnChosenNetwork ? undefined : publicApi()));

const cameras = { low: { ...evidenceSize, height: evidenceSize.height / 2 }, any: anySize };

/** The page on which a report of one kind is filed. */
export function ReportForm({ report }: { report: Report }) {
  const fields = Object.entries(report.fields);
  // Takes the first checklist of the definition, so a kind can have one at most. Without one
  // `checklist` is undefined, and `useQuestions` is still called, because hooks must run in the
  // same order on every render.
  const [rowsName = '', checklist] = fields.find(([, field]) => field.kind === 'checklist') ?? [];
  const user = useApp(({ userData: { nrp, dept = '' } }) => ({ nrp, dept }));
  const { isSending, send } = useSending();
  const [values, setValues] = useState<Values>({});
  // Merges into the latest state, not into the `values` of this render, so two changes made before
  // the next render both survive.
  const enter = (change: Values) => setValues((values) => ({ ...values, ...change }));

  const lists = useLoad(() => fetchLists(report, user.nrp), [report, user.nrp], { onFailure: warn });
  const questions = useQuestions(rowsName, checklist, values, enter);
  // The questions depend on a choice out of the lists. Until the lists are there, loading, failure
  // and retry are therefore those of the lists, and afterwards those of the questions.
  const awaited = lists.data ? questions : lists;
  // Sending counts as loading, which takes the send bar away while a report is on its way and so
  // prevents a second press.
  const isLoading = awaited.isLoading || isSending;

  // The rows come from the updater's argument, so this function needs no `values` among its
  // dependencies and stays the same one while the user types.
  const answer = useCallback(
    (index: number, change: Question['answer']) => {
      // Only the answered row is copied. With three rows and `index` 1, rows 0 and 2 remain the
      // same objects, and row 1 keeps those parts of its answer that `change` doesn't name.
      const toRow = (row: Question, place: number) =>
        place === index ? { ...row, answer: { ...row.answer, ...change } } : row;
      // The rows must have been entered by `useQuestions` before this runs: the cast hides that
      // they are undefined until then.
      setValues((values) => ({ ...values, [rowsName]: (values[rowsName] as Question[]).map(toRow) }));
    },
    [rowsName],
  );

  async function handleKirim() {
    // One moment serves for both `now` and `tanggal`, so the two can't fall on different days
    // around midnight.
    const now = new Date();
    const parts = report.toParts(values, {
      ...user,
      now,
      tanggal: _getTanggal(now),
    });
    await send(() => submitReport(report.path, parts, publicApi()), {
      success: () => [report.success, 'Sukses !'],
      failure: (cause) => [failureText(cause)],
    });
  }

  // Built once and placed in one of two spots below. At the beginning it stands outside
  // `LoadedContent`, so a photo can be taken while the lists are still loading.
  const photo = (
    <EvidenceField
      value={values.photo}
      onChange={(photo) => enter({ photo })}
      camera={report.photoSize && cameras[report.photoSize]}
    />
  );
  return (
    <ScrollingPage
      contentContainerStyle={styles.page}
      foot={
        !isLoading &&
        !awaited.hasFailed &&
        canSend(report, values) && <SendBar label={report.sendLabel} color={colors.darkOrange} onPress={handleKirim} />
      }
    >
      <BackChevron judul={report.title} ke="Back" />
      <View style={styles.form}>
        {report.beginsWithPhoto && photo}
        <LoadedContent isLoading={isLoading} hasFailed={awaited.hasFailed} load={awaited.load}>
          {fields.map(([name, field]) =>
            field.kind === 'checklist' ? (
              <Questions key={name} field={field} questions={values[name] as Question[]} onAnswer={answer} />
            ) : (
              isShown(report, name, values) && (
                <ReportField
                  key={name}
                  field={field}
                  options={lists.data?.[name]}
                  value={values[name]}
                  onChange={(value) => enter({ [name]: value })}
                />
              )
            ),
          )}
          {!report.beginsWithPhoto && photo}
        </LoadedContent>
      </View>
    </ScrollingPage>
  );
}

/** The questions of the form that has been chosen. Each time they arrive, they are without answers. */
function useQuestions(name: string, checklist: Field | undefined, values: Values, enter: (change: Values) => void) {
  const field = checklist?.kind === 'checklist' ? checklist : undefined;
  // Undefined until the user has chosen. The option keeps its identity while other entries change,
  // since `enter` copies only the outer object, so typing elsewhere is no reason to fetch again.
  const form = field && (values[field.of] as ServerOption | undefined);
  // Without a checklist or a chosen form this resolves to undefined and no request is made.
  const fetch = async () => field && form && fetchQuestions(field.path, form.code, publicApi());
  const questions = useLoad(fetch, [field, form], { onFailure: warn });

  const [shown, setShown] = useState<Reply[]>();
  // State is adjusted during the render, so rows of an earlier form are not drawn once the data
  // has changed. `setShown` has to be part of it: the next render then finds both equal, where it
  // would otherwise loop.
  if (questions.data !== shown) {
    setShown(questions.data);
    // Null counts as missing in `isThere`, so each question has to be answered before the report
    // can go. A verdict named `v` gives `{ v: null, hazard: null, keterangan: '' }`.
    const unanswered = { [field?.verdict ?? '']: null, hazard: null, keterangan: '' };
    enter({ [name]: questions.data && toChecklist(questions.data, unanswered) });
  }

  /** Questions that can't be had must not keep the user from the other forms. */
  async function load() {
    // Taking back the choice makes `form` undefined, so a fetch made after that asks the server
    // for nothing.
    if (!(await questions.load()) && field) enter({ [field.of]: undefined });
  }
  // The spread comes first so that the two members after it win. With no form chosen nothing is
  // being waited for, and the fields have to stay visible for the choice to be made.
  return { ...questions, isLoading: Boolean(form) && questions.isLoading, load };
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: colors.white },
  form: { flexGrow: 1, gap: 14, paddingHorizontal: 20 },
});
