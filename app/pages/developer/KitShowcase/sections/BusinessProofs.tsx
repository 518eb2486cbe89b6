/*
 * Shows the components with which a business proves its registration: a help link with its
 * explanation, a web view and two upload fields. Both uploads receive the result of a single
 * useBusinessInformationApi call, spread into their props. The explanation opens from the help
 * link and closes through its own callback, with the state held here.
 */
import { CAC_SAMPLES } from 'app/pages/businessLoan/form/uploads'
import { useBusinessInformationApi } from 'app/pages/businessLoan/shared/businessInfo/useBusinessInformationApi'
import { GlobalModalContainer } from 'app/pages/businessLoan/shared/dialogs'
import { CACCertificateUpload, PDFUpload } from 'app/pages/businessLoan/spare/businessInfo'
import { EnhancedDescriptionModal } from 'app/pages/businessLoan/spare/businessInfo/components/EnhancedDescriptionModal'
import { HelpTextLink } from 'app/pages/businessLoan/spare/businessInfo/components/HelpTextLink'
import { WebView } from 'app/platform/WebView'
import { useState } from 'react'
import { Specimen } from '../Specimen'

/**
 * Used twice, as the HTML of the modal and as the source of the WebView, so an edit shows in both.
 * The two places give it different heights, 120 and 100.
 */
const HOW_TO = `<body style="font: 14px sans-serif; background: #fff"><ol>
<li>Sign in on <a href="https://registry.example/">the registry's site</a>.</li><li>Open your company.</li><li>Download the certificate.</li></ol></body>`

export function BusinessProofs() {
  // Called once for both uploads, so they work with the same functions and values instead of one
  // set each.
  const api = useBusinessInformationApi({})
  // The modal stays in the tree and is shown or hidden by this flag; onClose has to set it back to
  // false, or the link could not open the modal again.
  const [isOpen, setIsOpen] = useState(false)
  return (
    <GlobalModalContainer>
      <Specimen title="HelpTextLink, EnhancedDescriptionModal">
        <HelpTextLink onPress={() => setIsOpen(true)} />
        <EnhancedDescriptionModal
          visible={isOpen}
          contentType="mixed"
          description="The registry issues the certificate when a business is registered."
          sampleProof={CAC_SAMPLES.CERTIFICATE}
          htmlContent={HOW_TO}
          webViewHeight={120}
          onClose={() => setIsOpen(false)}
        />
      </Specimen>
      <Specimen title="WebView">
        <WebView source={{ html: HOW_TO }} containerStyle={{ height: 100 }} />
      </Specimen>
      <Specimen title="CACCertificateUpload">
        <CACCertificateUpload {...api} />
      </Specimen>
      <Specimen title="PDFUpload">
        <PDFUpload {...api} />
      </Specimen>
    </GlobalModalContainer>
  )
}
