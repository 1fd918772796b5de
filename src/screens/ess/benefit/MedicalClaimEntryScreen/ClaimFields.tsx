/*
 * Draws the two halves of the medical claim form, one for the treatment and one for the receipt.
 * Both read from the `claim` object of useClaimEntry and write back through its choose functions
 * or `enter`, so neither holds entries itself. The amount is kept as plain digits and grouped only
 * for display, which is why editing it has to work out the caret as well.
 */
import {
  Card,
  caretBefore,
  DateField,
  FileUploadPlaceholder,
  OptionField,
  TextInput,
  takePhoto,
  useGroupedEntry,
} from '@/components/kit';
import type { MedicalClaimForm } from '@/services/ess/claims';
import { _getTanggal } from '@/utils/date';
import { FormatDate } from '@/utils/FormatDate';
import { textOf } from '@/utils/reply';
import { AppExt, toSignedRupiah } from '@/utils/rupiah';
import type { ServerOption } from '@/utils/serverOption';
import { convertString, showsSubClaims } from './claimEntry';
import type { useClaimEntry } from './useClaimEntry';

/**
 * `form` comes separately from `claim` because the page draws these fields only once it is loaded,
 * so it needs no check here.
 */
type Props = { claim: ReturnType<typeof useClaimEntry>; form: MedicalClaimForm };

const toSubClaimRow = ({ name, record }: ServerOption) => ({
  primary: name,
  secondary: AppExt.toRupiah(textOf(record.nominal), 'Rp.'),
});

/** Who was treated, and what for. */
export function TreatmentFields({ claim, form }: Props) {
  // The sub-claim and the relation hang on the kind, so neither is offered before a kind has been
  // chosen.
  const { kind } = claim.entries;
  return (
    <Card>
      <OptionField
        label="Jenis Claim"
        value={kind?.option}
        onChange={claim.chooseKind}
        options={{ data: form.jenis }}
        noun="jenis claim"
        itemIcon="medical-bag"
      />
      {kind && showsSubClaims(kind.option, claim.subClaims.data) && (
        <OptionField
          label="Sub Claim"
          value={kind.subClaim}
          onChange={claim.chooseSubClaim}
          options={claim.subClaims}
          noun="sub claim"
          isSearchable={false}
          renderItem={toSubClaimRow}
          itemIcon="medical-bag"
        />
      )}
      {kind && (
        <OptionField
          label="Hub Keluarga"
          value={kind.relation}
          onChange={claim.chooseRelation}
          options={claim.relations}
          noun="hubungan"
          itemIcon="account"
        />
      )}
      <TextInput
        label="Nama Pasien"
        value={claim.namaPasien}
        onChangeText={(namaPasien) => claim.enter({ namaPasien })}
        disabled={claim.isNameLocked}
      />
    </Card>
  );
}

/**
 * An amount without digits shows as 0, though what is kept is the empty string.
 */
const toAmount = (nilaiClaim: string) => AppExt.toRupiah(nilaiClaim) || '0';

/** The digits of the edited amount, and the place of the caret. Those that `convertString` drops don't move it. */
function editAmount(text: string, caret: number) {
  // The place is counted in digits behind the caret, since grouping anew shifts the separators
  // before it. With "05" and the caret at the end, the digits are "5" and none is behind. With the
  // caret after the 0, that 0 alone converts to nothing, so one digit is behind and the caret
  // lands before the 5.
  const digits = convertString(text);
  const behind = digits.length - convertString(text.slice(0, caret)).length;
  return { digits, caret: caretBefore(behind, toAmount(digits)) };
}

/** The receipt with its amount. */
export function ReceiptFields({ claim, form }: Props) {
  // The amount drawn is `claim.nilaiClaim`, not the one in `entries`, which may be undefined.
  const { entries, enter, maxClaim, nilaiClaim } = claim;
  const enterAmount = useGroupedEntry(editAmount, (nilaiClaim) => enter({ nilaiClaim }));
  // A receipt can't be dated ahead: on 2024-03-05, choosing 2024-03-09 enters 2024-03-05. The days
  // are compared as text, which holds only while both are written year first with padded months
  // and days. Today is read at each choice, so a page left open overnight stays right.
  function tglBerobatConfirm(day: string) {
    const today = _getTanggal(new Date());
    enter({ tglBerobat: day > today ? today : day });
  }
  /** The receipt itself is photographed, so the gallery is not offered. */
  async function takeImage() {
    // Without a new photo the one taken before stays.
    const image = await takePhoto();
    if (image) enter({ image });
  }
  // `maxClaim` must be the empty string when there is no limit; undefined would be spelled out in
  // the label.
  return (
    <>
      <Card>
        <DateField
          label="Tgl Kwitansi"
          value={entries.tglBerobat}
          onChange={tglBerobatConfirm}
          format={FormatDate.textDate}
        />
        <FileUploadPlaceholder
          image={entries.image && { path: entries.image.uri }}
          onPress={takeImage}
          placeholderText="Foto Nota/Kwitansi"
          icon="camera"
        />
      </Card>
      <Card>
        <TextInput readOnly label="Sisa Plafon" value={toSignedRupiah(form.plafonSkrg, 'Rp. ')} />
        <TextInput
          {...claim.markOf('nilaiClaim')}
          label={`Nilai Claim ${maxClaim && `( Maximal Claim : Rp. ${AppExt.toRupiah(maxClaim)} )`}`}
          value={toAmount(nilaiClaim)}
          onChange={enterAmount}
          keyboardType="number-pad"
          placeholder="Tanpa separator !"
          selectTextOnFocus={!nilaiClaim} // digits typed before the 0 would be ten times as much
        />
      </Card>
    </>
  );
}
