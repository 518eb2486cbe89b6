/*
 * First step of registering a phone for its screen warranty: it collects the IMEI, helps the user
 * find it and checks the terms before opening the picture step. The order number, the IMEI and a
 * callback travel on as route parameters. Both ways back, the page's own and the system's, lead to
 * a dialog that warns that the cover is not active yet. `callBack` can hand the details in from
 * here, and the registration hook is given the step to the result screen.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { useBackHandler } from 'app/bridge/back'
import { FormCard } from 'app/components/savings'
import { isIOS, unlessFastClick, usePause } from 'app/utils'
import { Box, digits, Flex, Modal, Text } from 'design-kit'
import { logClick } from '../analytics'
import { Field } from '../components/fields'
import { InsurancePage } from '../components/InsurancePage'
import { CardTitle, Hint, Link, MainButton } from '../components/parts'
import { useTerms } from '../components/Terms'
import { useForm } from '../form'
import { useRegistration } from './useRegistration'

interface Props {
  navigation: Navigation
  route: { params?: { orderId?: string; transType?: string } }
}

/** From "Exit Anyway" until the page is left, in ms. */
const DIALOG_CLOSES = 500

/**
 * iOS is given the code to call, whereas Android just opens the dialler, where the user types the
 * code shown in the hint.
 */
function dial() {
  logClick('PhoneDetailEdit_Dial')
  if (isIOS()) RNBridge.callPhone('*#06#')
  else RNBridge.navigateToPage('system://android.intent.action.DIAL')
}

/**
 * iOS is pointed at the About page, Android at the top of the settings, so there the user has to
 * find "About phone" alone.
 */
function openSettings() {
  logClick('PhoneDetailEdit_Go')
  if (isIOS()) RNBridge.gotoSystemSetting('App-Prefs:root=General&path=About')
  else RNBridge.navigateToPage('system://android.settings.SETTINGS')
}

/**
 * Built once outside the component, so each handler remains the same wrapped function across
 * renders.
 */
const HELPS = [
  { how: 'Dial *#06#, and the IMEI shows at once', text: 'Dial', onPress: unlessFastClick(dial) },
  { how: 'Or look under Settings > About phone', text: 'Go', onPress: unlessFastClick(openSettings) },
]

export default function ScreenInsuranceInfo({ navigation, route }: Props) {
  const orderId = route.params?.orderId
  const pause = usePause()
  const terms = useTerms()
  const { values, typed, passes, scrollRef } = useForm({ imei: '' })
  const { imei } = values
  const uploadAttatchByOrderId = useRegistration(() => navigation.navigate('ScreenResult', { orderId }))

  function showBackDialog() {
    Modal.confirm({
      title: 'Protection not Activated',
      content:
        "Your screen protection plan cannot take effect because your device information is incomplete. Please update your details to activate your coverage'",
      maskClosable: false,
      btnLayout: 'vertical',
      okText: 'Complete',
      cancelText: 'Exit Anyway',
      cancelButtonProps: { type: 'text' },
      // Leaving waits for the dialog to close and then pops the page directly, without asking
      // again.
      onCancel: () => void pause(DIALOG_CLOSES).then(() => RNBridge.pop(navigation)),
    })
  }
  // Without this, the system's back action would bypass the warning that `onBack` shows.
  useBackHandler(navigation, showBackDialog)

  /** Hands the details in with a picture of the phone alone. The picture pages do not use it. */
  function callBack(phonePngUrl: string) {
    // Nothing is sent unless both the picture's address and the IMEI are there. The IMEI is the
    // one from the render whose "Next" was pressed.
    if (phonePngUrl && imei) uploadAttatchByOrderId({ orderId, imei, phonePngUrl, imeiUrl: '' })
  }

  function next() {
    logClick('PhoneDetailEdit_Next')
    // An empty field asks for the IMEI, 16 digits give "Incorrect IMEI", and 15 or 17 yield false,
    // which stands for no error. The field accepts up to 17 digits, so longer input does not get
    // this far.
    if (!passes({ imei: imei ? ![15, 17].includes(imei.length) && 'Incorrect IMEI' : 'Please enter IMEI' })) return
    // The terms come second: a wrong IMEI is reported first, and the toast appears only once the
    // number passes.
    if (terms.isTicked) navigation.navigate('ScreenInsuranceShootImei', { orderId, imei, callBack })
    else RNBridge.showShortToast('Please Accept Terms and Conditions')
  }

  return (
    <InsurancePage
      scrollRef={scrollRef}
      {...{ navigation, terms }}
      title="Device Details"
      onBack={showBackDialog}
      foot={<MainButton title="Next" onPress={next} />}
    >
      <Hint>Step 1 of 3: register this phone to activate its warranty</Hint>
      <FormCard>
        <Field
          label="IMEI"
          placeholder="15 or 17 digits"
          keyboardType="numeric"
          accept={digits(17)}
          {...typed('imei')}
        />
      </FormCard>
      <FormCard gap="spacingX8">
        <CardTitle>How to find the IMEI</CardTitle>
        {HELPS.map(({ how, ...link }) => (
          <Flex key={how} gap="spacingX6">
            <Box flex={1}>
              <Text variant="fontT3" color="colorTextNormal">
                {how}
              </Text>
            </Box>
            <Link {...link} />
          </Flex>
        ))}
      </FormCard>
    </InsurancePage>
  )
}
