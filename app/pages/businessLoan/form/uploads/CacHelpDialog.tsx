/*
 * Explains in a centred card which CAC document to upload and where to get it. The two exported
 * dialogs only supply a title and an HTML text, and pass their ref on to `CacHelpDialog`, so the
 * parent opens the shared card directly through `useDialog`.
 */
import { RichTextRenderer } from 'app/components'
import { fontRatio } from 'app/utils'
import { Box, Button, useTheme } from 'design-kit'
import { CardTitle, CentredCard } from '../../../loan/components/CentredCard'
import { type DialogRef, useDialog } from '../../../loan/components/useDialog'

// UNCONFIRMED(operations): the addresses of the registry's two pages.
const BUSINESS_NAMES_PAGE = 'https://www.cac.gov.ng/business-names'
const SEARCH_PAGE = 'https://search.cac.gov.ng'

/**
 * The address is both the target and the visible text. It goes into the HTML unescaped, so a
 * quotation mark in it would end the attribute early.
 */
const link = (address: string) => `<a href="${address}">${address}</a>`

/**
 * `content` is HTML, so line breaks have to be written as `<br/>`. The button and `onClose` both
 * just hide the card; the parent is not told.
 */
function CacHelpDialog({ ref, title, content }: { ref: DialogRef; title: string; content: string }) {
  const { colors } = useTheme()
  const { visible, hide } = useDialog(ref)
  // The line height follows the adjusted font size: a result of 14 gives 18.2, and larger text
  // keeps the same proportion.
  const fontSize = fontRatio(14)
  return (
    <CentredCard visible={visible} dim={0.7} onClose={hide}>
      <CardTitle>{title}</CardTitle>
      <Box marginTop="spacingX4" marginBottom="spacingX8">
        <RichTextRenderer
          htmlContent={content}
          textStyle={{ fontSize, lineHeight: fontSize * 1.3, textAlign: 'center', color: colors.colorTextNormal }}
          linkStyle={{ color: colors.colorLink }}
        />
      </Box>
      <Button block title="Confirm" onPress={hide} />
    </CentredCard>
  )
}

/**
 * Links to the business names page, while the status report's dialog links to the search page.
 */
export const CACCertificateHelpDialog = ({ ref }: { ref: DialogRef }) => (
  <CacHelpDialog
    ref={ref}
    title="CAC Certificate Photo"
    content={`Please upload a clear photo of the official CAC certificate or a screenshot of the CAC certificate from cac official website(${link(BUSINESS_NAMES_PAGE)}). These channels are all acceptable.<br/><br/>Note: Please do not upload photos unrelated to the CAC certificate, such as selfies, blurry images, etc.`}
  />
)

export const CACStatusReportHelpDialog = ({ ref }: { ref: DialogRef }) => (
  <CacHelpDialog
    ref={ref}
    title="CAC Status Report"
    content={`Please upload the PDF of the CAC status report, which can be obtained from the website(${link(SEARCH_PAGE)}). during registration.<br/><br/>If a third party helped with your CAC, please contact them to download your certificate.`}
  />
)
