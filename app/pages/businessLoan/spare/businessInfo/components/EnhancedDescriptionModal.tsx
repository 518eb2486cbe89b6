import { WebView } from 'app/platform/WebView'
import { deviceHeight, px } from 'design-kit'
import { SampleSheet } from '../../../form/uploads'

/** The content below the description. */
export enum ContentType {
  IMAGE = 'image',
  WEBVIEW = 'webview',
  MIXED = 'mixed',
}

interface DescriptionModalProps {
  visible?: boolean
  onClose: () => void
  title?: string
  contentType?: `${ContentType}`
  description?: string
  /** The URL of a picture. */
  sampleProof?: string
  /** HTML, or a URL with `isHtmlUrl`. */
  htmlContent?: string
  isHtmlUrl?: boolean
  confirmButtonText?: string
  webViewHeight?: number
}

/** Explains how to get a document. */
export function EnhancedDescriptionModal({
  visible = false,
  title = 'How to get it?',
  contentType = ContentType.IMAGE,
  description,
  sampleProof,
  htmlContent,
  isHtmlUrl,
  webViewHeight,
  ...sheet
}: DescriptionModalProps) {
  const hasPicture = contentType === ContentType.IMAGE || contentType === ContentType.MIXED
  const hasPage = contentType === ContentType.WEBVIEW || contentType === ContentType.MIXED
  return (
    <SampleSheet
      {...sheet}
      visible={visible}
      title={title}
      description={hasPicture || hasPage ? description : undefined}
      sampleProof={hasPicture ? sampleProof : undefined}
      maxHeight={0.8 * deviceHeight - px(56 + 48 + 24 + 40)}
    >
      {hasPage && !!htmlContent && (
        <WebView
          source={isHtmlUrl ? { uri: htmlContent } : { html: htmlContent }}
          containerStyle={{ width: '100%', height: webViewHeight || 0.6 * deviceHeight }}
          javaScriptEnabled
          domStorageEnabled
          startInLoadingState
          scalesPageToFit
          nestedScrollEnabled
        />
      )}
    </SampleSheet>
  )
}
