/*
 * Holds the form's state from the site's data to the last answer. The data is read once, on the
 * first render, so later data does not overwrite answers.
 */
import { useState } from 'react';
import type { FtwFormData } from '@/services/attendance/fitToWork';
import { getWaktu } from '@/utils/date';
import { type Answer, type FtwFormState, formatFtwData } from './rules';

/** The employee's answers. */
export function useFtwForm(ftwData: FtwFormData) {
  const [form, setForm] = useState<FtwFormState>(() => ({
    ...formatFtwData(ftwData),
    textObat: '',
    timeout: getWaktu(new Date()),
  }));

  // Merges into the latest state, so several changes in one event all survive.
  const change = (answers: Partial<FtwFormState>) => setForm((last) => ({ ...last, ...answers }));

  const answerQuestion = (index: number, answer: Answer) =>
    setForm((last) => ({
      ...last,
      dialogOptions: last.dialogOptions.map((question) => (question.id === index ? { ...question, answer } : question)),
    }));

  // Any answer but 1 also drops the kind and description, which would otherwise still go into the
  // statement.
  const changeObat = (obat: FtwFormState['obat']) =>
    change(obat === 1 ? { obat } : { obat, jenisObat: undefined, textObat: '' });

  return { form, change, answerQuestion, changeObat };
}
