import { StyleSheet, View } from 'react-native';
import { NeedApprove } from '@/components/NeedApprove';
import { TitledSheet } from '@/components/TitledSheet';

type Props = { visible: boolean; onClose: () => void };

/** The approvals that wait, on a sheet over any page. */
export const ApprovalModal = ({ visible, onClose }: Props) => (
  <TitledSheet
    visible={visible}
    onClose={onClose}
    icon="clipboard-check-outline"
    color="#4CAF50"
    backgroundColor="#E8F5E9"
    title="Approval List"
    subtitle="Pending approvals"
  >
    <View style={styles.content}>
      <NeedApprove showTitle={false} onClose={onClose} />
    </View>
  </TitledSheet>
);

const styles = StyleSheet.create({
  content: { minHeight: 320 }, // room for every kind, so that the sheet keeps its height while the counts arrive
});
