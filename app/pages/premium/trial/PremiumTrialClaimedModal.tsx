/*
 * Draws the content of the dialog that follows a granted trial: a panel with the message and a
 * button, a picture over its top edge, and a close icon below. It has no state of its own. Whether
 * it is visible, and what happens after either press, is up to the opener.
 */
import { AspectFitImage } from 'app/components'
import { staticFile } from 'app/constants'
import { AdaptStyleSheet, boldFont, regularFont } from 'app/utils'
import { IconFont, px, Text } from 'design-kit'
import { View } from 'react-native'
import { logClick } from '../analytics'
import { GoldButton } from '../components/GoldButton'
import { COLORS } from '../constants'

/**
 * Stands in for an empty `msg` as well as a missing one, because the home passes an empty text
 * when the reply has none.
 */
const GRANTED = 'Premium Trial is activated. 36% Savings Plan, Free Data, Extra Loan Amount...many more benefits await!'

/** In design units. */
const SIDE = 280

/** The content of the dialog about a granted trial. */
export function PremiumTrialClaimedModal(props: { msg?: string; isClick: () => void; isClose: () => void }) {
  // The click is logged after the opener's action, so an error thrown there would leave it
  // unlogged.
  function go() {
    props.isClick()
    logClick('PremiumHomepage-Trial-Claimed_Modal_Click')
  }
  return (
    <View style={styles.dialog}>
      <View style={styles.panel}>
        <Text accessibilityRole="header" style={styles.title}>
          Congratulations!
        </Text>
        <Text style={styles.message}>{props.msg || GRANTED}</Text>
        <GoldButton title="Go Check Your Benefits" onPress={go} />
      </View>
      <AspectFitImage
        source={{ uri: staticFile('kovaloAppIcon/qb_trial_claimed_top_icon.png') }}
        width={px(SIDE)}
        style={styles.top}
      />
      <IconFont
        name="closeCircle"
        size={px(24)}
        color={COLORS.white}
        accessibilityLabel="Close"
        onPress={props.isClose}
      />
    </View>
  )
}

/**
 * The picture starts at the dialog's top and the panel 50 lower, so the two overlap. The panel's
 * top padding of 76 leaves room for the picture above the title. The message grows to fill the
 * minimum height, which keeps the button at the bottom when the text is short.
 */
const styles = AdaptStyleSheet.create({
  dialog: { alignItems: 'center', paddingTop: 50 },
  panel: {
    width: SIDE,
    minHeight: px(SIDE),
    marginBottom: 20,
    padding: 20,
    paddingTop: 76,
    borderRadius: px(16),
    borderWidth: 1,
    borderColor: COLORS.gold,
    backgroundColor: COLORS.box,
  },
  top: { position: 'absolute', top: 0 },
  title: boldFont(22, COLORS.gold, 'center'),
  message: { ...regularFont(14, COLORS.muted, 'center'), flexGrow: 1, marginVertical: 12, lineHeight: 20 },
})
