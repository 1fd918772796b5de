/*
 * Shows a header with a button that opens and closes the list of health questions, with a
 * statement below them. Whether it is open, the questions and the answers all belong to the
 * parent. Each card reports its own answer, which is merged here into the whole record before it
 * goes up.
 */
import { StyleSheet, View } from 'react-native';
import { StyledButton, Text } from '@/components/kit';
import type { HealthQuestion } from '@/services/hse/healthDeclaration';
import { colors } from '@/theme/colors';
import { greys } from '@/theme/greys';
import { tailwindColors } from '@/theme/tailwindColors';
import { QuestionCard } from './QuestionCard';

/**
 * Closing the panel unmounts the cards, and nothing is lost by it because the answers are held
 * outside.
 */
type Props = {
  isOpen: boolean;
  onToggle: () => void;
  /**
   * Without `data`, once loading is over, no card appears but the statement still does.
   */
  questions: { data?: HealthQuestion[]; isLoading: boolean };
  /**
   * By question id. An id that is missing stands for a question not yet answered, while `false` is
   * an answer: `toDeclaration` looks for the key and not for its value.
   */
  answers: Record<string, boolean>;
  /**
   * Takes the complete record and not just the change, as the parent replaces the old one with it.
   * With { a: true } held, answering b with no hands over { a: true, b: false }.
   */
  onAnswer: (answers: Record<string, boolean>) => void;
};

/** The questions of a roster, and what the employee signs by sending. */
export const QuestionPanel = ({ isOpen, onToggle, questions, answers, onAnswer }: Props) => (
  <>
    <View style={styles.head}>
      <Text style={styles.title}>Riwayat 2 hari terakhir :</Text>
      <StyledButton aria-expanded={isOpen} onPress={onToggle} style={[styles.toggle, isOpen && styles.open]}>
        <Text style={styles.label}>{isOpen ? 'Sembunyikan' : 'Tampilkan'}</Text>
      </StyledButton>
    </View>
    {isOpen &&
      (questions.isLoading ? (
        <Text style={styles.loading}>Loading</Text>
      ) : (
        <>
          {questions.data?.map(({ id, question }) => (
            <QuestionCard
              key={id}
              question={question}
              answer={answers[id]}
              onAnswer={(answer) => onAnswer({ ...answers, [id]: answer })}
            />
          ))}
          <Text style={styles.statement}>
            Demikian surat pernyataan ini saya buat dengan sebenar-benarnya sebagai salah satu syarat untuk dapat
            berkunjung atau bekerja di PT Tarvo . Saya bersedia menerima sanksi sesuai Peraturan Perusahaan dan sesuai
            hukum yang berlaku apabila dikemudian hari terbukti memalsukan pernyataan diatas .
          </Text>
        </>
      ))}
  </>
);

/**
 * The title may shrink, so that on a narrow screen it wraps and leaves the button its 120.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    padding: 8,
    paddingLeft: 16,
    borderWidth: 1,
    borderColor: greys.line,
    borderRadius: 12,
  },
  title: { flexShrink: 1, fontSize: 14, color: colors.black },
  toggle: { minWidth: 120, minHeight: 48, borderRadius: 8, backgroundColor: tailwindColors.grey300 },
  open: { backgroundColor: tailwindColors.lightGreen300 },
  label: { fontSize: 14, fontWeight: '600', color: greys.title },
  loading: { padding: 16, textAlign: 'center', color: greys.text },
  statement: { fontSize: 13, lineHeight: 20, color: greys.text },
});
