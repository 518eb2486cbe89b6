import { px } from 'design-kit'
import { CardText, CardTitle, CentredCard } from './CentredCard'
import { LoanButton } from './LoanButton'
import { type DialogRef, useDialog } from './useDialog'

export interface LoanInfo {
  title?: string
  /** A text, or its paragraphs. */
  content?: string | string[]
  /** "Got it" unless given. */
  confirmText?: string
}

interface InfoDialogProps {
  ref?: DialogRef<LoanInfo>
  dim?: number
  fontSize?: number
  useThemePrimary?: boolean
}

/** Explains one figure of a loan screen. */
export function LoanInfoDialog({ ref, dim = 0.7, fontSize = 14, useThemePrimary }: InfoDialogProps) {
  const { visible, content: info, hide } = useDialog(ref)
  return (
    <CentredCard visible={visible} dim={dim} onClose={hide}>
      <CardTitle>{info?.title}</CardTitle>
      {[info?.content ?? []].flat().map(paragraph => (
        <CardText key={paragraph} style={{ fontSize: px(fontSize) }}>
          {paragraph}
        </CardText>
      ))}
      <LoanButton
        title={info?.confirmText ?? 'Got it'}
        marginTop="spacingX8"
        useThemePrimary={useThemePrimary}
        onPress={hide}
      />
    </CentredCard>
  )
}

/** The same for the borrow pages, which also use it to report a refusal. */
export const BorrowInfoDialog = (props: Pick<InfoDialogProps, 'ref' | 'useThemePrimary'>) => (
  <LoanInfoDialog {...props} dim={0.5} fontSize={13} />
)
