/*
 * Fills in the shared report button for the page of an advertisement, with its Persian texts.
 */
import { ErrorReportComponent } from '../../../kit/buttons/ErrorReportComponent';

export const ReportSection = () => (
  <ErrorReportComponent
    hasCallBar={false}
    reportType="advertisement"
    text="گزارش اشکال آگهی"
    signInText="جهت ثبت گزارش مشکل برای آگهی باید ثبت نام کرده یا به حساب کاربری خود وارد شوید."
  />
);
