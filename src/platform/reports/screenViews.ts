import {getAnalytics, logEvent} from '@react-native-firebase/analytics';

/** Reports the page that a member looks at. */
export type ReportScreenView = (page: string) => Promise<void>;

export const reportScreenView: ReportScreenView = async page =>
  logEvent(getAnalytics(), 'screen_view', {screen_name: page, screen_class: page});
