/*
 * Renders the two outcomes of a business loan application: a card with the granted limit and a
 * borrow button, or a refusal with the documents to bring to a new attempt. The document rows of
 * the refusal lead to onApplyNow, which builds a bridge command for the platform and hands it to
 * the native side. No state is kept here, and what happens on borrowing or on "Done" is left to
 * the caller's callbacks.
 */
import RNBridge from 'app/bridge'
import { getBridgeParams, sendNotifyByKey } from 'app/bridge/commands'
import { CachedImageView, Card } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { LOAN_PRODUCT } from 'app/constants'
import { isFastClick, wholeNaira } from 'app/utils'
import { Box, Button, Flex, isIOS, px, Text } from 'design-kit'
import { LoanButton } from '../../components/LoanButton'
import { ResultAd } from '../components/ResultAd'
import { creditPicture } from '../pictures'
import { FittedFigure, GrantedLimit, RefusalTitle } from './components/parts'

export const BusinessOpenSuccess = ({ creditLimit, onBorrow }: { creditLimit: number; onBorrow: () => void }) => (
  <Card marginTop="spacingX6">
    <GrantedLimit text="You have Business Loan Amount of" creditLimit={creditLimit} />
    <LoanButton title="Borrow Now" onPress={onBorrow} />
  </Card>
)

/** Asks the host to open a new application. It requires addresses, but does not open them. */
export function onApplyNow(channelEnum: string) {
  const loanProduct = LOAN_PRODUCT.KOVALO_BUSINESS_LOAN
  // iOS takes the values by position under a notification key, other platforms take them by name
  // in an object. A change of product or channel has to reach both branches.
  const command = isIOS()
    ? sendNotifyByKey('openBusinessLoan', loanProduct, channelEnum, '123', '123')
    : getBridgeParams('credit', 'open', {
        loanProduct,
        successUrl: '123',
        errorUrl: '123',
        pendingUrl: '123',
        channelEnum,
      })
  // Nothing waits for the host's answer. A rejection is dropped here, so it neither reaches the
  // caller nor surfaces as an unhandled promise rejection.
  RNBridge.nativeBridge(command).catch(() => {})
}

/**
 * Calls onPress exactly as given, so the guard against double taps sits with the caller: the list
 * in BusinessOpenFail tests isFastClick() first and skips onApplyNow when that is true.
 */
export function FailRequiredDocumentsItem({
  data,
  onPress,
}: {
  /**
   * A missing or empty icon falls back to the bundled picture. The rows of BusinessOpenFail pass a
   * text alone and so take that path.
   */
  data: { icon?: string; text: string }
  onPress: () => void
}) {
  const { primaryButtonStyle } = useVeltoCashPrimaryColor()
  return (
    <Flex gap="spacingX4">
      <CachedImageView
        source={data.icon ? { uri: data.icon } : creditPicture('required-document')}
        style={{ width: px(24), height: px(24) }}
      />
      <Text variant="fontT2" color="colorTextMain" flex={1}>
        {data.text}
      </Text>
      <Button size="small" title="Upload" style={[primaryButtonStyle, { alignSelf: 'center' }]} onPress={onPress} />
    </Flex>
  )
}

// UNCONFIRMED(legal): what merchants have to hand in.
const REQUIRED_DOCUMENTS = ['Bank statement of your business for the last 6 months', 'CAC certificate of your business']

// UNCONFIRMED(operations): this amount. Merchants also read it when they are about to leave an application.
const LARGEST_LOAN = 100_000_000

/** Documents are submitted with a new application. */
export const BusinessOpenFail = ({ onDone }: { onDone: () => void }) => (
  <Box paddingBottom="spacingX8">
    <Card marginTop="spacingX6" alignItems="center" gap="spacingX4">
      <RefusalTitle />
      <Text variant="fontT3" color="colorTextNormal" textAlign="center" marginTop="spacingX4">
        Apply again with more documents. Business loans go up to
      </Text>
      <FittedFigure size={36}>{wholeNaira(LARGEST_LOAN)}</FittedFigure>
    </Card>
    <Card marginTop="spacingX6" gap="spacingX8">
      <Text variant="fontT3_M" color="colorTextMain">
        Required Documents
      </Text>
      {REQUIRED_DOCUMENTS.map(text => (
        <FailRequiredDocumentsItem
          key={text}
          data={{ text }}
          onPress={() => isFastClick() || onApplyNow('CREDIT_APPROVAL')}
        />
      ))}
    </Card>
    <LoanButton title="Done" marginTop="spacingX8" onPress={onDone} />
    <ResultAd />
  </Box>
)
