/*
 * Lets the member set a single, a daily and a monthly amount from which transactions need face
 * verification, and turn that protection on or off. The shared settings hook holds the loaded
 * settings and the typed edits; each render derives the limits from both, and the fields, the
 * checks and the request all read that one result. Submitting runs the checks first and then hands
 * the hook a function that sends the request once it has a face token.
 */
import { staticFile } from 'app/constants'
import { usePause } from 'app/utils'
import { type BaseInputHandle, IconFont, Input, px, Text, Toast, useTheme } from 'design-kit'
import { useRef } from 'react'
import { SecurityPicture } from '../components/SecurityPicture'
import { bulkTradeProtection } from '../service'
import { GuardPage } from './components/GuardPage'
import { TipBox } from './components/TipBox'
import { FACE_SCENE, LARGE_NOTES, LARGE_TURNED_ON, WEB_PAGES } from './constants'
import { type Limit, type LimitEdits, limitsToSend, orderFaultOf, readLimits } from './limits'
import { type GuardProps, useGuardSettings } from './useGuardSettings'

const FACE_PICTURE = staticFile('security/icons/face-verification.png?ink=875CFF')

export default function LargeTransaction(props: GuardProps) {
  const guard = useGuardSettings<LimitEdits>(props, {
    setting: 'bulkProtectionSettings',
    scene: FACE_SCENE.LARGE,
    turnedOn: LARGE_TURNED_ON,
    turnedOff: 'Turned off',
  })
  // Derived anew on each render instead of kept in state, so a reload or a keystroke cannot leave
  // the fields, their messages and the sent amounts out of step.
  const limits = readLimits(guard.settings.data, guard.edits)
  const hasModified = limits.some(({ isChanged }) => isChanged)
  const areValid = limits.every(({ isValid }) => isValid)

  // The order decides what the member sees first: authentication, then a toast if the limits
  // contradict one another, then the terms. An amount that is invalid by itself stops here without
  // a toast, since its field carries the message.
  function submitAction() {
    if (guard.leavesToAuthenticate()) return
    const fault = orderFaultOf(limits)
    if (fault) Toast.middle({ content: fault })
    if (fault || !areValid || !guard.agreement.insist()) return
    // Unchanged amounts are refused only while the guard is on, where saving them would do nothing
    // new. Turning it on with the amounts as loaded is allowed.
    if (guard.guardOn && !hasModified) Toast.middle({ content: 'Please change the amount limit first' })
    else
      guard.save(faceToken =>
        bulkTradeProtection({ ...limitsToSend(limits), faceToken, status: '1', isBlackBox: true }),
      )
  }

  // Sends the saved limits, not the edited ones, so amounts typed but never saved are not stored
  // by turning the guard off. Status '0' marks the request as off, '1' as on.
  function turnOfAction() {
    const { singleLimit, dailyLimit, monthlyLimit } = guard.settings.data?.bulkProtectionSettings ?? {}
    guard.turnOff(faceToken =>
      bulkTradeProtection({ singleLimit, dailyLimit, monthlyLimit, faceToken, status: '0', isBlackBox: true }),
    )
  }

  return (
    <GuardPage
      navigation={props.navigation}
      guard={guard}
      title="Large Transaction Protection"
      notes={LARGE_NOTES}
      terms={{ name: 'Large Transaction Protection Terms', path: WEB_PAGES.LARGE_TERMS }}
      hasModified={hasModified}
      canSubmit={areValid}
      onSubmit={submitAction}
      onTurnOff={turnOfAction}
    >
      <TipBox
        icon={<SecurityPicture uri={FACE_PICTURE} size={32} />}
        tip="Transactions that equal or exceed the set amount will require Face Verification"
      >
        <Text variant="fontT3_M" color="colorTextMain" marginBottom="spacingX2">
          Transaction Limits Setting(₦)
        </Text>
        {limits.map(limit => (
          <LimitField
            key={limit.name}
            limit={limit}
            loading={guard.loading}
            onChange={text => guard.edit({ [limit.name]: text })}
          />
        ))}
      </TipBox>
    </GuardPage>
  )
}

/**
 * Holds no amount of its own: the text comes from the limit and every change goes up through
 * onChange, keyed by the limit's name.
 */
function LimitField({
  limit,
  loading,
  onChange,
}: {
  limit: Limit
  loading: boolean
  onChange: (text: string) => void
}) {
  const { colors } = useTheme()
  const pause = usePause()
  const field = useRef<BaseInputHandle>(null)
  // The edit icon does nothing while loading. The field may be gone when the 300 ms are over,
  // hence the optional call.
  const focus = () => !loading && void pause(300).then(() => field.current?.focus())
  // The validator ignores the value it is given and reports the message already worked out with
  // the limit, so the rules for amounts live in one place.
  return (
    <Input.Amount
      ref={field}
      required
      label={limit.label}
      labelPosition="left"
      labelWrapStyle={{ width: px(80) }}
      viewSize="small"
      wingBlank={false}
      payButton={false}
      currency={null}
      toFixed={0}
      maxLength={15}
      fontFamily="KovaloNum-Bold"
      placeholder={limit.range}
      value={limit.naira}
      onChangeText={onChange}
      rules={[{ validator: (_, report) => report(limit.message) }]}
      addonInputAfter={
        <IconFont
          name="Edit"
          size={px(24)}
          color={colors.colorTextDisable}
          accessibilityLabel={`Edit ${limit.label}`}
          onPress={focus}
        />
      }
    />
  )
}
