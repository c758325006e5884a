import {withLiteObserver} from '../../../ui/theme/observers';
import {NoticeCard} from './NoticeCard';

export const SuccessModal = withLiteObserver(function SuccessModal() {
  return <NoticeCard modalType="SUCCESS_MODAL" />;
});
