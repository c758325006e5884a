import type {ReportScreenView} from './screenViews';

export const reportScreenView: ReportScreenView = async page => console.debug('analytics screen', page);
