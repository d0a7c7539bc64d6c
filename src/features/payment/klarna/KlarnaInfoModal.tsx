import { ScrollView } from 'react-native';
import { ProviderModalFrame } from '@/features/payment/providerPage/ProviderModalFrame';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { KlarnaInfoComponent } from './KlarnaInfoComponent';

const KlarnaInfoPage = ({ reject }: ModalProps) => (
  <ProviderModalFrame
    showBottomBorder={false}
    hideLeftActions={false}
    hideRightActions
    closeButtonHandler={() => reject()}
  >
    <ScrollView>
      <KlarnaInfoComponent />
    </ScrollView>
  </ProviderModalFrame>
);

export const KlarnaInfoModal = makeModal(KlarnaInfoPage, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: string(keys.klarna.title),
});
