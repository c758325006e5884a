import {withLiteObserver} from '../../../ui/theme/observers';
import {NoticeCard} from './NoticeCard';

export const InfoModal = withLiteObserver(function InfoModal() {
  return <NoticeCard modalType="INFO_MODAL" />;
});
