/*
 * Takes the IMEI picture and hands it on to the phone picture's screen with the parameters that
 * came in; the empty `callBack` stands last, so it replaces one that came with them.
 */
import type { Navigation } from 'app/bridge'
import { type DeviceParams, PicturePage } from './PicturePage'

export default function ScreenInsuranceShootImei(props: { navigation: Navigation; route: { params?: DeviceParams } }) {
  const { navigation, route } = props
  return (
    <PicturePage
      navigation={navigation}
      title="IMEI Picture"
      hint="Step 2 of 3: a picture of the IMEI, as your phone shows it"
      sample={'IMEI\n35 209900 176148 1'}
      buttonTitle="Next"
      onDone={imeiPic =>
        navigation.navigate('ScreenInsuranceShootInfo', { imeiPic, ...route.params, callBack: () => {} })
      }
    />
  )
}
