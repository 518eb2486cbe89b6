import { CachedImageView, Card } from 'app/components'
import { staticFile } from 'app/constants'
import { AdaptStyleSheet, accMul, wholeNaira } from 'app/utils'
import { Box, IconFont, Overlay, px, Text, useTheme } from 'design-kit'
import { type Ref, useImperativeHandle, useState } from 'react'
import { Image, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LoanButton, useLoanAccent } from '../../../components/LoanButton'
import { percentText } from '../../../shared/amounts'
import { Heading, Note } from '../../components/parts'
import { type EmailGuide, openMainButtonLink } from '../emailGuide'
import { EXAMPLE_AMOUNT } from '../model'
import type { InstallOpenOffer } from '../useRepaymentResult'
import { LoanableAmount } from './offers'

// UNCONFIRMED(operations): this address.
const TOP_PICTURE = staticFile('loan/cards/waiver-party.png')

type InstallOpenDialogProps = Partial<InstallOpenOffer> & { ref?: Ref<{ show(): void }>; onBorrow?: () => void }

/** Announces a new installment loan. Opens by itself, once for each complete offer. */
export function InstallOpenDialog({
  ref,
  amount = 0,
  term = 0,
  loanDays = 0,
  interestPerday = 0,
  onBorrow,
}: InstallOpenDialogProps) {
  const accent = useLoanAccent()
  const offer = [amount, term, loanDays, interestPerday]
  const [state, setState] = useState<{ isForced?: boolean; closedOffer?: string }>({})
  useImperativeHandle(ref, () => ({ show: () => setState({ isForced: true }) }))
  const close = () => setState({ closedOffer: offer.join() })
  const isNew = offer.every(Boolean) && !!onBorrow && state.closedOffer !== offer.join()
  if (!isNew && !state.isForced) return null

  function borrow() {
    close()
    onBorrow?.()
  }
  return (
    <Overlay statusBarTranslucent onBack={close}>
      <View style={[styles.backdrop, styles.centred]}>
        <CachedImageView source={{ uri: TOP_PICTURE }} resizeMode="contain" style={styles.picture} />
        <Card gap="spacingX6" width={px(320)} borderRadius="borderRadiusX12" paddingHorizontal="spacingX10">
          <View style={styles.tag}>
            <Heading size={12} style={{ color: '#906948' }}>
              Repay in {term} installments
            </Heading>
          </View>
          <LoanableAmount amount={amount} days={loanDays} size={26} />
          <Box gap="spacingX2">
            <Heading>
              Daily Interest low to <Text style={{ color: accent }}>{percentText(interestPerday)}</Text>
            </Heading>
            <Note color="colorTextAssist">
              Borrow {wholeNaira(EXAMPLE_AMOUNT)} with lowest {wholeNaira(accMul(EXAMPLE_AMOUNT, interestPerday))}{' '}
              interest per day
            </Note>
          </Box>
          <LoanButton title="Borrow Now" style={{ height: px(44) }} onPress={borrow} />
        </Card>
        <IconFont
          name="closeCircle"
          size={px(32)}
          color="#FFFFFF"
          accessibilityLabel="Close"
          style={styles.below}
          onPress={close}
        />
      </View>
    </Overlay>
  )
}

interface EmailGuideAddPopDialogProps {
  visible: boolean
  content?: EmailGuide | null
  onClose: () => void
  isBusinessLoan?: boolean
}

export function EmailGuideAddPopDialog({
  visible,
  content,
  onClose,
  isBusinessLoan = false,
}: EmailGuideAddPopDialogProps) {
  const { colors } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const accent = useLoanAccent(isBusinessLoan)
  if (!visible || !content) return null
  const { title, topIcon, message, mainButtonText, showAtBottom } = content

  const follow = () => {
    onClose()
    openMainButtonLink(content)
  }
  return (
    <Overlay statusBarTranslucent onBack={onClose}>
      <View style={[styles.backdrop, { justifyContent: showAtBottom ? 'flex-end' : 'center' }]}>
        <Card
          gap="spacingX6"
          borderRadius="borderRadiusX12"
          style={showAtBottom ? [styles.sheet, { paddingBottom: Math.max(bottom, px(16)) }] : styles.card}
        >
          <Heading size={18} role="heading" style={styles.title}>
            {title}
          </Heading>
          {!!topIcon && <Image source={{ uri: topIcon }} tintColor={accent} style={styles.icon} />}
          {!!message && (
            <Text variant="fontT3" color="colorTextNormal" textAlign="center" lineHeight={px(20)}>
              {message}
            </Text>
          )}
          <LoanButton title={mainButtonText} marginTop="spacingX6" useThemePrimary={isBusinessLoan} onPress={follow} />
          <IconFont
            name="close"
            size={px(20)}
            color={colors.colorTextAssist}
            accessibilityLabel="Close"
            style={styles.corner}
            onPress={onClose}
          />
        </Card>
      </View>
    </Overlay>
  )
}

const styles = AdaptStyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  picture: { width: 200, height: 110, marginBottom: -4 },
  tag: {
    alignSelf: 'flex-end',
    marginTop: -16,
    marginRight: -20,
    paddingHorizontal: 16,
    paddingVertical: 5,
    borderTopRightRadius: px(24),
    borderBottomLeftRadius: px(12),
    backgroundColor: '#FCEBD2',
  },
  below: { marginTop: 24 },
  sheet: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  card: { marginHorizontal: 24, paddingBottom: 24 },
  title: { lineHeight: 28, marginHorizontal: 28, textAlign: 'center' },
  icon: { alignSelf: 'center', width: 48, height: 48, marginTop: 4 },
  corner: { position: 'absolute', top: 20, right: 16 },
})
