import { staticFile } from 'app/constants'

// UNCONFIRMED(operations): these pictures on the static-file host.
export const CAC_SAMPLES = {
  CERTIFICATE: staticFile('business-loan/documents/cac-certificate.png'),
  STANDARD_REPORT: staticFile('business-loan/documents/cac-status-report.png'),
  OTHER_REPORT: staticFile('business-loan/documents/cac-registration-form.png'),
}
