/*
 * Pins down the rules of `batch.ts` without drawing a page. The first group runs each kind through
 * `toDecisions` and compares the exact JSON of the three answers. The second checks what `choose`
 * makes of an earlier choice, and the last that one unanswered row holds back the whole list.
 */
import { expect, test } from '@playwright/test';
import { APPROVED, type BatchKind, type Choice, choose, DEFERRED, firstChoice, REJECTED, toDecisions } from './batch';
import { dailyReport } from './kinds/dailyReport';
import { leave } from './kinds/leave';
import { permit } from './kinds/permit';
import { preUseCheck } from './kinds/preUseCheck';
import { revision } from './kinds/revision';

/** What goes up of a row that was deferred, approved, or rejected with a reason. */
const kinds: [name: string, BatchKind, row: object, deferred: string, approved: string, rejected: string][] = [
  [
    'revision',
    revision,
    { component_name: 'x', remark: 'Hujan', nama: 'Budi', extra: null },
    '{"remark":"Hujan","nama":"Budi","extra":null,"isReject":3,"approver":"20871"}',
    '{"remark":"Hujan","nama":"Budi","extra":null,"isReject":1,"approver":"20871"}',
    '{"remark":"R","nama":"Budi","extra":null,"isReject":2,"approver":"20871"}',
  ],
  [
    'pre-use check',
    preUseCheck,
    { id: 7, component_name: 'x', has_damage: false },
    '{"id":7,"has_damage":false,"isReject":3,"remark":"","approver":"20871"}',
    '{"id":7,"has_damage":false,"isReject":1,"remark":"","approver":"20871"}',
    '{"id":7,"has_damage":false,"isReject":2,"remark":"R","approver":"20871"}',
  ],
  [
    'leave',
    leave,
    { id: 7, nrp: '12345', catatan: 'Pulang' },
    '{"id":7,"isReject":3,"nrp":"12345","pesan":"Selamat Cuti","approver":"20871"}',
    '{"id":7,"isReject":1,"nrp":"12345","pesan":"Selamat Cuti","approver":"20871"}',
    '{"id":7,"isReject":2,"nrp":"12345","pesan":"Selamat Cuti","approver":"20871","remark":"R"}',
  ],
  [
    'permit',
    permit,
    { id: 7, nrp: '12345', note: 'Sakit' },
    '{"id":7,"pesan":"Sakit","isReject":3,"approver":"20871"}',
    '{"id":7,"pesan":"Sakit","isReject":1,"approver":"20871"}',
    '{"id":7,"pesan":"Sakit","isReject":2,"approver":"20871","remark":"R"}',
  ],
  [
    'daily report',
    dailyReport,
    { id_dar: 7, keterangan: 'Selesai' },
    '{"id":7,"isApprove":3,"pesan":"","approver":"20871"}',
    '{"id":7,"isApprove":1,"pesan":"","approver":"20871"}',
    '{"id":7,"isApprove":2,"pesan":"R","approver":"20871"}',
  ],
];

// The last three texts of an entry land in `expected`, in the order of `choices` below: deferred,
// approved, rejected.
for (const [name, kind, source, ...expected] of kinds)
  test(`what is said to a ${name} goes up in the site's own form`, () => {
    const row = { ...source };
    // "Hujan" for the revision, from its `remark`; an empty reason for the kinds without
    // `ownReason`.
    const first = firstChoice(kind, row);
    // The rejection is written out, as `choose` would empty its reason; "R" stands where the
    // dialog puts the picked one.
    const choices: Choice[] = [
      choose(kind, first, DEFERRED),
      choose(kind, first, APPROVED),
      { code: REJECTED, reason: 'R' },
    ];
    // Compared as text, so the order of the keys counts: a revision's `remark` keeps its place in
    // the row, while the pre-use check, whose row has none, gets it after `isReject`.
    expect(toDecisions(kind, [row, row, row], choices, '20871')?.map((decision) => JSON.stringify(decision))).toEqual(
      expected,
    );
  });

const own = { code: DEFERRED, reason: 'Hujan' } as const;
/**
 * A rejection whose reason has already been picked.
 */
const refused = { code: REJECTED, reason: 'Tidak hadir' } as const;
// `as const` keeps the codes as literal types, which `choose` asks for. `toEqual` passes over
// undefined properties, so `{ reason: '' }` matches a choice whose code was taken back.
for (const [name, kind, last, code, expected] of [
  ['a revision keeps its reason when it is deferred', revision, refused, DEFERRED, { code: 3, reason: 'Tidak hadir' }],
  ['… and when it is approved after all', revision, refused, APPROVED, { code: 1, reason: 'Tidak hadir' }],
  ['… and loses it with a rejection', revision, own, REJECTED, { code: 2, reason: '' }],
  ['a permit loses it in any case', permit, refused, APPROVED, { code: 1, reason: '' }],
  ['a permit that is approved twice has no answer', permit, { code: APPROVED, reason: '' }, APPROVED, { reason: '' }],
  ['a daily report stays approved', dailyReport, { code: APPROVED, reason: '' }, APPROVED, { code: 1, reason: '' }],
] as const)
  test(name, () => expect(choose(kind, last, code)).toEqual(expected));

// The first row is deferred, which counts as an answer; the second has no code.
test('nothing is sent while a row has no answer', () =>
  expect(toDecisions(leave, [{}, {}], [own, { reason: '' }], '20871')).toBeUndefined());
