/*
 * Offers trial cash to a member who has none and signs them up. The offer is loaded first; whether
 * it reports a Tillora account decides if the terms must be accepted and which type of sign-up is
 * sent. After a successful claim, `callBack` makes the entry page read the home again, which then
 * replaces this page. A failed claim is first checked against the home, as the sign-up may have
 * gone through.
 */
import { TilloraIcon } from 'app/assets/savings/pictures'
import { HandPicture, TrialGiftPicture } from 'app/assets/trialCash/pictures'
import RNBridge, { type Navigation } from 'app/bridge'
import { useOpeningLoader } from 'app/bridge/hostLoader'
import { ADBanner, Card, LoadFailed, NavigatorBar, onShowImagePopAd, SingleAdBanner, useConsent } from 'app/components'
import { FormCard, License, SavingsStatusBar, TermsLine, TILLORA_TERMS, tellRefusal } from 'app/components/savings'
import { ACCEPT_TC } from 'app/constants'
import { dataOr, isLeftToHost, TRY_AGAIN, useLoad } from 'app/request'
import { isIOS, numberFont, numToCents, shortAmount, useOneAtATime } from 'app/utils'
import { Box, Button, Flex, IconFont, LinearGradient, PageLoading, px, Swaying, Text, useTheme } from 'design-kit'
import { type ReactNode, useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { RulesLink } from './components/TrialCashFrame'
import { getExperienceHome, type NewMemberOffer, onClimSignUp, queryNewMemberOffer, SignUpType } from './service'

const AD_SLOT = { ios: '348EE18627314EBD9EB65F8EA3AC69A1', android: 'F03A300B11C94F729863C082369A5160' }
const AD_LAYOUT = { width: px(328), height: px(120), marginTop: px(12) }

interface TrialCashSignUpProps {
  navigation: Navigation
  /** Reloads whether the member has trial cash. */
  callBack: () => Promise<unknown>
  /** Whether the host's loading dialog is visible. */
  nLoad: boolean
}

/** Resolves if the member was signed up although the reply was lost. Otherwise rejects with `failure`. */
async function unlessSignedUp(failure: unknown) {
  // A failure that is left to the host is not checked. If the check itself fails, its error is
  // dropped and the original failure is thrown, so the member is told about the claim and not
  // about the check.
  const home = isLeftToHost(failure) ? undefined : await getExperienceHome().catch(() => undefined)
  if (!home?.data?.experienceGoldIsOpen) throw failure
}

/** The offer to a member who holds no trial cash yet. */
export function TrialCashSignUp({ navigation, callBack, nLoad }: TrialCashSignUpProps) {
  const { colors, theme } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const { run, isRunning } = useOneAtATime()
  const [hasAgreed, setHasAgreed] = useConsent([TILLORA_TERMS])
  // A reply without data becomes an empty offer. The page then still works: the amounts fall back
  // to general texts, and the member counts as having no Tillora account. The view of the checkbox
  // is logged only without an account, as only then is the checkbox there.
  const {
    data: offer,
    isLoading,
    hasFailed,
    reload,
  } = useLoad(() => queryNewMemberOffer().then(dataOr({})), {
    onData({ tilloraIsOpen }) {
      if (tilloraIsOpen) return
      RNBridge.logEvent('trialcashnewHomePageElementView', {
        event_type: 'View_Event',
        element_name: 'Kovalo_TrialCashNew_Checkbox_view',
      })
    },
  })
  // Also true while the offer is loading, but the claim button and the terms are rendered only
  // with an offer.
  const opensTillora = !offer?.tilloraIsOpen
  // Takes over the dialog from the entry page, which keeps it up while the sign-up is showing. It
  // stays until this page's own load ends.
  const hostWaits = useOpeningLoader({ useLoading: nLoad }, isLoading)

  // Wait for the offer, or the advertisement would cover a loader or a failure.
  const hasOffer = !!offer
  // Depends on whether there is an offer, not on the offer object, so replacing one offer by
  // another does not open the advertisement again.
  useEffect(() => {
    if (hasOffer) onShowImagePopAd(isIOS() ? AD_SLOT.ios : AD_SLOT.android)
  }, [hasOffer])

  // Consent is checked before anything is sent. The order of the chain matters: `unlessSignedUp`
  // comes before `then`, so a claim whose reply was lost goes on to `callBack` like any other
  // success. `finally` logs the claim whether it worked or not. An error from `callBack` ends in
  // the same message as a refused claim.
  function onClim() {
    if (opensTillora && !hasAgreed) return RNBridge.showShortToast(ACCEPT_TC)
    run(() =>
      onClimSignUp({ type: opensTillora ? SignUpType.WithTilloraAccount : SignUpType.TrialCashOnly })
        .catch(unlessSignedUp)
        .finally(() =>
          RNBridge.logEvent('trialcashnewHomePageElementClick', { element_name: 'Kovalo_TrialCashNew_Claim_click' }),
        )
        .then(callBack),
    ).catch(error => tellRefusal(error, TRY_AGAIN))
  }

  // On Android the page's own loader stays hidden during the load while the host's dialog is up,
  // so that there are not two; on iOS it shows regardless. During a claim it shows on both, and
  // going back does nothing until the claim has ended.
  return (
    <Box flex={1} backgroundColor="colorBackgroundGray">
      <SavingsStatusBar />
      <PageLoading
        loading={isRunning || (isLoading && (isIOS() || !hostWaits))}
        statusBarTranslucent
        onBack={() => isRunning || RNBridge.pop(navigation)}
      />
      <LinearGradient colors={[colors.colorTargetNewBg1, colors.colorBackgroundGray]} style={styles.header} />
      <NavigatorBar
        navigation={navigation}
        theme={theme === 'dark' ? 'light' : 'dark'}
        headerRight={<RulesLink color="colorPrimary" />}
      />
      <ScrollView contentContainerStyle={{ paddingHorizontal: px(16), paddingBottom: bottom }}>
        <Box alignItems="center" gap="spacingX2" marginBottom="spacingX2">
          <Swaying y={px(5)} duration={500} isEased>
            <TrialGiftPicture size={72} />
          </Swaying>
          <Text accessibilityRole="header" color="colorTextMain" fontSize={px(24)} fontWeight="700">
            Tillora Trial Cash
          </Text>
          <Text variant="fontT3" color="colorTextNormal" textAlign="center">
            You cannot withdraw Trial Cash, but you keep its interest.
          </Text>
        </Box>
        {hasFailed && <LoadFailed onRetry={reload} style={{ marginTop: px(24) }} />}
        {offer && (
          <>
            <FormCard alignItems="center" gap="spacingX5" padding="spacingX8">
              <Offer {...offer} />
              <Swaying scale={1.06} duration={500} isEased style={styles.claim}>
                <Button block title="Claim Now" textStyle={{ fontWeight: '700' }} onPress={onClim} />
                <Swaying x={px(3)} y={px(3)} duration={500} isEased style={styles.hand}>
                  <HandPicture size={36} />
                </Swaying>
              </Swaying>
              {opensTillora && (
                <Box alignSelf="stretch" marginTop="spacingX3">
                  <TermsLine checked={hasAgreed} onChange={setHasAgreed} link={TILLORA_TERMS} service="Tillora" />
                </Box>
              )}
            </FormCard>
            <Steps offer={offer} />
            {isIOS() ? (
              <ADBanner slotId={AD_SLOT.ios} layout={AD_LAYOUT} />
            ) : (
              <SingleAdBanner slotId={AD_SLOT.android} layout={AD_LAYOUT} />
            )}
            {/* UNCONFIRMED(legal): this authorisation. */}
            <Text variant="fontT1" color="colorTextAssist" textAlign="center" lineHeight={px(14)} marginTop="spacingX6">
              By claiming, you authorise Kovalo to pay the interest into your Tillora account.
              {offer.isAutoTransfer ? ' Your Auto Save settings stay as they are.' : ''}
            </Text>
          </>
        )}
        <License />
      </ScrollView>
    </Box>
  )
}

/**
 * An amount or rate of 0 is treated like an absent one and gives the general text, so the card
 * never promises ₦0 or 0%.
 */
const Offer = ({ amount, annualRate }: NewMemberOffer) => (
  <>
    <Text variant="fontT3" color="colorTextNormal">
      Your Trial Cash
    </Text>
    <Text color="colorTextMain" style={numberFont(px(30))}>
      {amount ? `₦${shortAmount(amount)}` : 'Trial Cash'}
    </Text>
    <Box width={px(154)} backgroundColor="colorSuccessBackground" borderRadius="borderRadiusX21" padding="spacingX2">
      <Text variant="fontT2_M" color="colorSuccess" textAlign="center">
        {annualRate ? `Earns ${numToCents(annualRate)}% p.a.` : 'Earns daily interest'}
      </Text>
    </Box>
  </>
)

/**
 * The texts are optional; `Steps` puts a space in place of an absent one, so that its line keeps
 * its height.
 */
interface FooterItem {
  name?: string
  image: ReactNode
  amount?: string
  desc?: string
}

/**
 * With a `validDays` of 7 the second card says "7 days"; with 0 or none it says "Daily".
 */
function Steps({ offer: { validDays } }: { offer: NewMemberOffer }) {
  const { colors } = useTheme()
  const items: FooterItem[] = [
    {
      name: 'Claim',
      image: <IconFont name="CouponsFill" size={px(32)} color={colors.colorAssist} />,
      amount: '₦0',
      desc: 'to get started',
    },
    {
      name: 'Earn',
      image: <TilloraIcon size={32} />,
      amount: validDays ? `${validDays} days` : 'Daily',
      desc: 'of interest',
    },
    {
      name: 'Withdraw',
      image: <IconFont name="Withdraw" size={px(32)} color={colors.colorPrimary} />,
      amount: 'Interest',
      desc: 'into your Tillora',
    },
  ]
  // The name is also the key, so names must differ. The cards share a width of 308: three get
  // about 102.7 each, and the rest of the row becomes the gaps. Another step would make all of
  // them narrower.
  return (
    <Flex justifyContent="space-between" marginTop="spacingX6">
      {items.map(({ name = ' ', image, amount = ' ', desc = ' ' }) => (
        <Card key={name} padding="spacingNull" style={[styles.step, { width: px(308 / items.length) }]}>
          <Text variant="fontT2" color="colorTextNormal">
            {name}
          </Text>
          {image}
          <Text color="colorTextMain" style={numberFont(px(13))}>
            {amount}
          </Text>
          <Text variant="fontT2" color="colorTextAssist">
            {desc}
          </Text>
        </Card>
      ))}
    </Flex>
  )
}

/**
 * The header gradient is out of the layout and is rendered before the bar and the scroll view, so
 * it lies behind them. The hand overlaps the claim button and takes no touches, otherwise a press
 * on it would miss the button.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, left: 0, right: 0, height: px(500) },
  claim: { width: px(280), marginTop: px(4) },
  hand: { position: 'absolute', right: px(20), bottom: px(-12), pointerEvents: 'none' },
  step: { height: px(120), alignItems: 'center', justifyContent: 'space-evenly' },
})
