import { PageFoot, TermsBox } from 'app/components/savings'
import { Button, type ButtonProps } from 'design-kit'
import { FundTerms } from '../../components/FundTerms'

interface ConfirmFootProps extends ButtonProps {
  isAccepted: boolean
  onAccept: (isAccepted: boolean) => void
  withTillora?: boolean
}

/** The terms, over the button of a form. */
export const ConfirmFoot = ({ isAccepted, onAccept, withTillora, ...button }: ConfirmFootProps) => (
  <PageFoot>
    <TermsBox checked={isAccepted} onChange={onAccept}>
      <FundTerms withTillora={withTillora} />
    </TermsBox>
    <Button block title="Confirm" {...button} />
  </PageFoot>
)
