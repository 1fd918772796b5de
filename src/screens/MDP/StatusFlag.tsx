import { StatusBadge } from '@/components/kit';

type Props = { passed?: boolean; trueLabel: string; falseLabel: string };

/** Green for yes and red for no; grey where nobody has said. */
export function StatusFlag({ passed, trueLabel, falseLabel }: Props) {
  if (passed === undefined)
    return <StatusBadge icon="help-circle-outline" label="-" color="#6B7280" backgroundColor="#F3F4F6" />;
  return passed ? (
    <StatusBadge icon="check-circle" label={trueLabel} color="#047857" backgroundColor="#ECFDF5" />
  ) : (
    <StatusBadge icon="close-circle" label={falseLabel} color="#991B1B" backgroundColor="#FEF2F2" />
  );
}
