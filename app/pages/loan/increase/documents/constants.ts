/**
 * Holds the wording of the document upload pages and the limit on files per upload. Each page is
 * an entry under its route name, and those names form the type by which `useUpload` tells a
 * statement, which needs a bank list, from other documents. The number 8 is also written out in
 * the texts of "Payslips" and "Offer", so a new limit has to be entered there too.
 */
export const MAX_FILES = 8
export const FORMATS = 'PDF, JPG, PNG supported'
export const DEFAULT_BOOST = 'Limit Increase: up to ₦200,000'

export const STATEMENT_STEPS =
  '1. Open your bank app\n2. Go to Account / Statements\n3. Select last 3 months\n4. Download or send to email'

/** A row with label and value, a divider, or a bar in place of text, with its width in percent. */
export type SampleLine = [label: string, value: string, isTotal?: boolean] | 'rule' | number

/**
 * The optional parts differ by page: "Statement" has a note, while the other two have requirements
 * and a sample. In the sample of "Offer", 100 followed by 72 draws a full bar and then one of 72
 * percent.
 */
export interface DocumentPage {
  title: string
  subTitle: string
  uploadTitle: string
  uploadHint: string
  note?: string
  requirements?: string[]
  sample?: { title: string; heading: string; lines: SampleLine[] }
}

/** By route name. */
export const DOCUMENT_PAGES = {
  Statement: {
    title: 'Upload Bank Statement',
    subTitle: 'Please upload your salary account statements for the last 3 months.',
    uploadTitle: 'Upload Files',
    uploadHint: FORMATS,
    note: '1.Bring a recent statement\n2.Use an official bank document',
  },
  Payslips: {
    title: 'Upload Payslips',
    subTitle: 'Please upload clear images of your past 3 months payslips',
    uploadTitle: 'Upload',
    uploadHint: FORMATS,
    requirements: [
      'Payslips must be from the past 3 months',
      'Must clearly show: Net Pay, Name & Payment Date',
      'Upload up to 8 images (PDF, JPG, PNG supported)',
    ],
    sample: {
      title: 'Payslip Example',
      heading: 'Company Name',
      lines: [
        ['Name:', 'xxxxx'],
        'rule',
        ['Paid Date:', 'Jan 10, 2026'],
        'rule',
        ['Basic Salary', '₦xxx'],
        ['Pension', '₦xxx'],
        ['Tax', '₦xxx'],
        'rule',
        ['Net Pay:', '₦xxxxx', true],
      ],
    },
  },
  Offer: {
    title: 'Upload Offer of Employment',
    subTitle: 'Please upload a clear photo of your offer of employment letter',
    uploadTitle: 'Upload Files',
    uploadHint: 'PDF, JPG, PNG supported · Max 8 files',
    requirements: [
      'Document must be an Offer of Employment',
      'Must clearly show: Company Name, Salary & Start Date',
      'Upload in PDF, JPG or PNG format',
    ],
    sample: {
      title: 'Offer Example',
      heading: 'Offer of Employment',
      lines: [
        ['Company Name:', 'xxxxx'],
        100,
        72,
        ['Salary:', '₦xxx / year'],
        ['Start Date:', 'Jan 10, 2026'],
        100,
        88,
        45,
      ],
    },
  },
} satisfies Record<string, DocumentPage>

/**
 * Comes out as 'Statement' | 'Payslips' | 'Offer', because `satisfies` checks the entries yet
 * keeps their keys. An annotation as a Record would widen this to string.
 */
export type DocumentSource = keyof typeof DOCUMENT_PAGES
