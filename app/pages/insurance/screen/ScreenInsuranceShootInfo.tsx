/*
 * Takes the phone picture, the last of the three steps, and submits it with the order, the IMEI
 * and the IMEI picture from the route. Once the submission is accepted, the result screen replaces
 * the registration pages.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { replaceScreens } from '../navigation'
import { type DeviceParams, PicturePage } from './PicturePage'
import { useRegistration } from './useRegistration'

interface Props {
  navigation: Navigation
  route: { params?: DeviceParams & { imeiPic?: string } }
}

/**
 * Must match the number of steps that the picture pages announce in their hints, as this many
 * screens are replaced.
 */
const REGISTRATION_PAGES = 3

export default function ScreenInsuranceShootInfo({ navigation, route }: Props) {
  const { orderId, imei, imeiPic } = route.params ?? {}
  const uploadAttatchByOrderId = useRegistration(() =>
    replaceScreens(navigation, REGISTRATION_PAGES, 'ScreenResult', { orderId }),
  )

  function submit(phonePngUrl: string) {
    if (!imeiPic) RNBridge.showShortToast('Please upload the IMEI picture')
    else if (!phonePngUrl) RNBridge.showShortToast('Please upload the phone picture')
    else uploadAttatchByOrderId({ orderId, imei, phonePngUrl, imeiUrl: imeiPic })
  }

  return (
    <PicturePage
      navigation={navigation}
      title="Phone Picture"
      hint="Step 3 of 3: a picture of your phone from the front"
      sample={'The whole screen,\nlit and undamaged'}
      buttonTitle="Submit"
      onDone={submit}
    />
  )
}
