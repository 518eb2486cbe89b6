/*
 * Lists the USSD services below a header and passes each press on to the host app. The rows come
 * from `USSD_SERVICES` and give their code to `dial`, while the header opens the password
 * settings; both handlers first drop a press that comes too soon after another.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { NavigatorBar } from 'app/components'
import { isFastClick, isIOS, pxToDp } from 'app/utils'
import { PageContainer, useTheme } from 'design-kit'
import { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { UssdItem } from './components/UssdItem'
import { UssdServiceHeader } from './components/UssdServiceHeader'
import { USSD_SERVICES } from './services'

const openPasswordSettings = () => {
  if (isFastClick()) return
  RNBridge.navigateToPage(isIOS() ? 'setting/login' : 'arouter://main/sub_settings?pageId=4')
}

const dial = (tel: string) => {
  if (!isFastClick()) RNBridge.callPhone(tel)
}

/** The codes by which a phone without data reaches the wallet. */
export default function UssdService({ navigation }: { navigation: Navigation }) {
  const { colors } = useTheme()
  // The container's own bottom safe area is off, so the inset is added to the scroll padding
  // instead. The last row can then scroll clear of it while the grey still reaches the screen's
  // edge.
  const { bottom } = useSafeAreaInsets()
  const grey = { backgroundColor: colors.colorBackgroundGray }
  return (
    <PageContainer statusBar={{ barStyle: 'dark-content', ...grey }} style={grey} iosBottomSafeArea={false}>
      <NavigatorBar title="Kovalo USSD" navigation={navigation} theme="dark" />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: pxToDp(16), paddingTop: pxToDp(4), paddingBottom: pxToDp(16) + bottom }}
      >
        <UssdServiceHeader onPress={openPasswordSettings} />
        {USSD_SERVICES.map((item, index) => (
          <UssdItem key={item.id} index={index} count={USSD_SERVICES.length} item={item} callBack={dial} />
        ))}
      </ScrollView>
    </PageContainer>
  )
}
