/*
 * Asks for a consent about a bank account, in one of two modes. Within an application it loads no
 * cards, and the button just moves to the next step. Opened alone, it loads the member's cards,
 * preselects one and sends the authorization for it. The consent belongs to the text and card on
 * display, and the button works only once it is given.
 */
import RNBridge from 'app/bridge'
import { behindHostLoader } from 'app/bridge/hostLoader'
import { CachedImageView, LoadFailed, useConsent } from 'app/components'
import { useVeltoCashPrimaryColor } from 'app/components/brand'
import { listIn, toastFailure, useLoad } from 'app/request'
import { unlessFastClick, useOneAtATime } from 'app/utils'
import { Box, IconCheckboxFilled, IconCheckboxOutline, isIOS, px, Text, Toast } from 'design-kit'
import ShieldCheck from 'lucide-react-native/icons/shield-check'
import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { unAuthUnrealNameBankList } from '../../api/autoRepaymentService'
import { RadioRows } from '../../components/RadioSheet'
import { CreditStepFrame } from '../../credit/CreditStepFrame'
import { useUploadLocation } from '../../creditNodes/useUploadLocation'
import { AccentLink, Hint } from '../components/fields'
import { Emblem } from '../components/pieces'
import type { StepProps } from '../model'
import { authorizeBank } from '../service'
import { useStep } from '../useStep'

// UNCONFIRMED(back-end): the fields of a card.
interface BankCard {
  /**
   * This is the key for choosing, for the radio rows and for the request. `queryCards` drops cards
   * without it, so the list on the page has it throughout.
   */
  bankAccountId?: string
  bankName?: string
  bankUrl?: string
  cardNo?: string
}

/**
 * A number ending in 7890 without a bank name gives "Bank card (7890)". Without a number, the name
 * stands alone.
 */
const labelOf = ({ bankName = 'Bank card', cardNo }: BankCard) =>
  cardNo ? `${bankName} (${cardNo.slice(-4)})` : bankName

/**
 * An empty list is a valid answer and leads to the hint to add a card. If there are cards but none
 * has an id, this throws, so the page offers a retry rather than claiming that the member has no
 * card. In a mixed list, the cards without an id are left out.
 */
async function queryCards() {
  const cards: BankCard[] = listIn((await unAuthUnrealNameBankList()).data) ?? []
  const known = cards.filter(card => card?.bankAccountId)
  if (cards.length > 0 && known.length === 0) throw new Error('The cards have no ids')
  return known
}

/**
 * The host has a different address for the same form on each platform.
 */
const openCardForm = () =>
  RNBridge.navigateToPage(isIOS() ? 'kovalo://cards_accounts/add_card' : '/coreImpl/add_new_card')

// UNCONFIRMED(legal): both consents.
const AS_STEP = {
  title: 'Bank Authorization',
  text: 'With your consent, your bank confirms that your account is in your name.',
  consent: 'I agree that Kovalo asks my bank to confirm my account.',
}
/**
 * The consent differs in substance from the one above: this one allows debits, the other only a
 * confirmation of the account. The two must not be swapped.
 */
const ALONE = {
  title: 'Automatic Repayment',
  text: 'Choose the bank card that you use most. We will take your repayment from it on the due date.',
  consent: 'I authorize Kovalo to debit this card for my repayments.',
}

/** As a step, applicants let their bank confirm their account. Opened alone, it chooses a card for automatic repayment. */
export default function BankAuth({ navigation, route }: StepProps<{ isUseAlone?: boolean }>) {
  const { scene, isUseAlone } = route.params ?? {}
  const { primaryColor } = useVeltoCashPrimaryColor()
  // Opened alone, the page is not part of an application, so it must not be entered as one of its
  // steps.
  const { pageTitle, routeNext, creditRouteExit } = useStep(navigation, 'BankAuth', { entersStep: !isUseAlone })
  const { run, isRunning } = useOneAtATime()
  // Holds an id rather than a card, so that the choice can be looked up again in a reloaded list.
  const [chosenId, setChosenId] = useState<string>()
  // Within an application this stays disabled, so there is no data, no radio row and no link to
  // add a card.
  const list = useLoad(queryCards, { enabled: !!isUseAlone, keepsFresh: true })
  useUploadLocation()

  const cards = list.data ?? []
  const cardOf = (id?: string) => cards.find(({ bankAccountId }) => bankAccountId === id)
  // With cards a, b and c and b chosen, this is b. If a reload no longer contains b, it falls back
  // to a, and with no cards it is undefined.
  const bankAccountId = (cardOf(chosenId) ?? cards[0])?.bankAccountId
  // The consent is taken out because it is drawn beside the checkbox, while the title and text are
  // spread into the frame.
  const { consent, ...texts } = isUseAlone ? ALONE : AS_STEP
  // As a step there is no card to pick, so consent is enough. Alone, the checkbox stays hidden
  // until there is a card that it can refer to.
  const canAccept = !isUseAlone || !!bankAccountId
  // Another card may be the first one after a return.
  const [isAccepted, setIsAccepted] = useConsent([consent, bankAccountId ?? ''])
  const Tick = isAccepted ? IconCheckboxFilled : IconCheckboxOutline

  // The list is put in doubt before leaving, because the member may come back with a new card.
  const addCard = unlessFastClick(() => {
    list.doubt()
    openCardForm()
  })

  // As a step, nothing is sent from here and the tick only unlocks the button. Alone, a failed
  // request throws before the success toast and the return, so the page stays open and `onPress`
  // reports the error.
  async function authorize() {
    if (!isUseAlone) return routeNext()
    await behindHostLoader(() => authorizeBank({ scene, bankAccountId }))
    Toast.success({ content: 'Authorized successfully' })
    RNBridge.pop(navigation)
  }

  // `isDone` needs the tick and something to accept, so a consent without a card cannot be
  // confirmed.
  return (
    <CreditStepFrame
      {...texts}
      navigation={navigation}
      barTitle={pageTitle}
      hasSteps={!isUseAlone}
      buttonTitle={isUseAlone ? 'Confirm' : 'Next'}
      loading={list.isLoading}
      isDone={isAccepted && canAccept}
      isBusy={isRunning}
      onPress={() => void run(authorize).catch(toastFailure)}
      onBack={isUseAlone ? () => RNBridge.pop(navigation) : creditRouteExit}
    >
      {list.hasFailed ? (
        <LoadFailed onRetry={list.reload} />
      ) : (
        <Box paddingVertical="spacingX8">
          <Emblem Icon={ShieldCheck} size={112} />
        </Box>
      )}
      <RadioRows
        options={cards.map(card => ({ value: card.bankAccountId ?? '', label: labelOf(card) }))}
        value={bankAccountId}
        onMark={setChosenId}
        renderLead={id => (
          <CachedImageView
            source={{ uri: cardOf(id)?.bankUrl }}
            style={{ width: px(24), height: px(24), borderRadius: px(12) }}
          />
        )}
      />
      {list.data && (
        <Box alignItems="center" gap="spacingX4" paddingTop="spacingX8">
          {cards.length === 0 && <Hint>You have no card to authorize. Please add a bank card.</Hint>}
          <AccentLink variant="fontT3" onPress={addCard}>
            Add a bank card
          </AccentLink>
        </Box>
      )}
      {canAccept && (
        <TouchableOpacity
          accessibilityRole="checkbox"
          aria-checked={isAccepted}
          activeOpacity={0.6}
          hitSlop={14}
          style={{ flexDirection: 'row', marginTop: px(24) }}
          onPress={() => setIsAccepted(!isAccepted)}
        >
          <Tick size={px(18)} color={primaryColor} />
          <Text variant="fontT2" color="colorTextNormal" flex={1} marginLeft="spacingX4">
            {consent}
          </Text>
        </TouchableOpacity>
      )}
    </CreditStepFrame>
  )
}
