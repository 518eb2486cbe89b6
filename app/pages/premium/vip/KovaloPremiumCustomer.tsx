/*
 * Lets a member request a call from an agent and see where the request stands. The home record
 * drives the page: its status decides between the request button and the waiting text, and a
 * record in the FIRST_TIME state brings up the invitation to rate the call. A request goes from
 * the number dialog to createOrder, which sends the number and then reloads the record, so what is
 * shown comes from the server. Rating happens on a page of its own, but a dismissed invitation is
 * submitted from here.
 */
import { vipHeadset } from 'app/assets/kovalo-premium/drawings'
import { getSignedInUser, type Navigation } from 'app/bridge'
import { SvgImageView } from 'app/components'
import { toastFailure, useLoad } from 'app/request'
import { AdaptStyleSheet, boldFont, digitsOnly, numberFont, regularFont, useOneAtATime } from 'app/utils'
import { Modal, px, Text } from 'design-kit'
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { BenefitCard, RulesBox } from '../components/boxes'
import { colorTextMain, dialogButton, LIGHT_DIALOG } from '../components/dialogLook'
import { GoldButton } from '../components/GoldButton'
import { GoldLoadFailed, GoldLoading, PremiumFrame } from '../components/PremiumFrame'
import { COLORS } from '../constants'
import { KovaloPremiumPushNumberDialog } from './components/KovaloPremiumPushNumberDialog'
import { CustomerServiceStatus, isIdle } from './model'
import {
  type CustomerHome,
  queryPremiumCustomerCreate,
  queryPremiumCustomerHome,
  submitOutboundReviewForCustomer,
} from './service'

/** Submits a dismissed rating, which has no stars. */
const submitRating = (specificNo: string) => void submitOutboundReviewForCustomer({ specificNo }).catch(() => {})

// UNCONFIRMED(operations): the texts of this page.
/** A member asks to be called by an agent, and is invited to rate the finished call. */
export default function KovaloPremiumCustomer({ navigation }: { navigation: Navigation }) {
  // A reply without data changes nothing.
  const known = useRef<CustomerHome>({})
  const readHome = async () => {
    // A rejected query leaves the ref as it was, because the assignment is not reached. Until a
    // first reply brings data, the result is an empty object, so the page has a record whose
    // fields are all undefined.
    known.current = (await queryPremiumCustomerHome()).data ?? known.current
    return known.current
  }
  const home = useLoad(readHome, { keepsFresh: true, onData: showRatingDialogNow })
  const getHomeData = home.reload
  const request = useOneAtATime()
  const [asksNumber, setAsksNumber] = useState(false)

  function showRatingDialogNow({ specificNo, customerStatus, outBoundTaskEvaluateDefaultDTO }: CustomerHome) {
    // Both the rating page and the submission need the case number, so without one there is
    // nothing to invite to.
    if (!specificNo || customerStatus !== CustomerServiceStatus.FIRST_TIME) return
    Modal.confirm({
      ...LIGHT_DIALOG,
      title: 'VIP service completed',
      content: 'Your exclusive VIP service is now complete. How was your call? We’d love to hear from you.',
      okText: 'Rate Now',
      okButtonProps: dialogButton(COLORS.gold, colorTextMain),
      // needDefaultRating makes the rating page start from the stars and features sent along;
      // without the flag it ignores them.
      onOk: () =>
        navigation.navigate('KovaloPremiumCustomerRating', {
          specificNo,
          needDefaultRating: true,
          outBoundTaskEvaluateDefaultDTO,
        }),
      // Turning the invitation down still submits a review for the case, with the number alone. A
      // failure is swallowed, as the member has nothing left to act on.
      onCancel: () => submitRating(specificNo),
      onClose: () => submitRating(specificNo),
    })
  }

  const createOrder = (phone: string) =>
    void request.run(async () => {
      // The second argument of then hands a rejection to toastFailure, so that a failed request
      // can still go on to the reload below.
      const isMade = await queryPremiumCustomerCreate({ phone }).then(() => true, toastFailure)
      if (isMade) setAsksNumber(false)
      // The order may have been made although its reply was lost.
      const shown = await getHomeData()
      // Suppose the request times out but the order exists: isMade is not true, yet the reloaded
      // status is no longer idle, so the sheet closes and the member is not led to order twice. If
      // the reload brings nothing, the sheet stays as it is.
      if (shown && !isIdle(shown)) setAsksNumber(false)
    })

  // The loading cover is for the first load. Later reloads keep the card on screen and disable its
  // button, so no request starts from a status that is being refreshed. The dialog's loading flag
  // covers the whole run, the reload included.
  return (
    <PremiumFrame
      navigation={navigation}
      link={{ title: 'History', onPress: () => navigation.navigate('KovaloPremiumCustomerHistory') }}
    >
      {home.hasFailed ? (
        <GoldLoadFailed onRetry={getHomeData} />
      ) : (
        <BenefitCard style={styles.card}>
          <SvgImageView xml={vipHeadset} style={styles.headset} />
          <Text accessibilityRole="header" style={styles.title}>
            VIP Call Service
          </Text>
          <Text style={styles.pitch}>Request a call, and our agent will call you about your case.</Text>
          {home.data && <CallBack {...home.data} />}
          {home.data && isIdle(home.data) && (
            <GoldButton title="Request a Call" disabled={home.isLoading} onPress={() => setAsksNumber(true)} />
          )}
        </BenefitCard>
      )}
      {!!home.data?.rules && <RulesBox rules={home.data.rules} />}
      {/* Its own window could not open on iOS while the sheet's closes. */}
      <GoldLoading loading={home.isLoading && !home.data} />
      <Modal.WithInput
        visible={asksNumber}
        header={false}
        onClose={() => setAsksNumber(false)}
        bodyContainerStyle={styles.sheet}
      >
        <KovaloPremiumPushNumberDialog
          phoneNumber={digitsOnly(getSignedInUser().phoneNumber)}
          loading={request.isRunning}
          onConfirm={createOrder}
          setVisible={setAsksNumber}
        />
      </Modal.WithInput>
    </PremiumFrame>
  )
}

const CallBack = (home: CustomerHome) => (
  <View style={styles.middle}>
    <View style={styles.callBack}>
      <Text style={styles.grey}>{isIdle(home) ? 'This service is for Premium members.' : 'We have your request.'}</Text>
      <Text style={styles.grey}>
        {isIdle(home)
          ? 'Your agent calls from our official number'
          : 'Please keep your phone on. Your agent will call soon.'}
      </Text>
      {!!home.servicePhone && <Text style={styles.number}>{home.servicePhone}</Text>}
    </View>
  </View>
)

/**
 * The card has a fixed height, and middle takes the room left over with flex: 1, which keeps the
 * request button at the bottom edge.
 */
const styles = AdaptStyleSheet.create({
  card: { height: 454, alignItems: 'center', paddingHorizontal: 16, paddingBottom: 20 },
  headset: { width: 80, height: 80, marginTop: 28 },
  title: { ...boldFont(22, COLORS.gold), marginTop: 12, lineHeight: 30 },
  pitch: { ...regularFont(14, COLORS.muted, 'center'), marginTop: 8, marginHorizontal: 12, lineHeight: 20 },
  middle: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  callBack: { padding: 16, borderRadius: px(12), backgroundColor: COLORS.page },
  grey: { ...regularFont(12, COLORS.grey, 'center'), lineHeight: 20 },
  number: { ...numberFont(20, COLORS.gold, 'center'), marginTop: 8 },
  sheet: { borderTopLeftRadius: px(24), borderTopRightRadius: px(24), backgroundColor: COLORS.panel },
})
