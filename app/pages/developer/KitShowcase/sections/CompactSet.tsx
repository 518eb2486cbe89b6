/*
 * Shows the VX components: buttons, labels, images, rows, columns and a bottom sheet. Colours come
 * from the current theme, so the icon, the title font and the coloured words are built inside the
 * component, while fixed sizes stand in a style sheet at the end. Only the sheet has state; the
 * other actions do nothing.
 */
import { VXBottomPopBox, VXButton, VXColumn, VXImage, VXLabel, VXRow, VXStyleSheet } from 'app/components'
import { mediumFont, pxToDp } from 'app/utils'
import { Button, IconFont, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Specimen } from '../Specimen'

/**
 * Fills the action props, so that the pieces take part in touches without any effect on the page.
 */
const ignore = () => {}

export function CompactSet() {
  const { colors } = useTheme()
  // The sheet is given the setter itself for both of its callbacks, so the first argument they
  // pass becomes the new state. The button is the only thing here that sets it to true.
  const [isOpen, setIsOpen] = useState(false)
  // One element used in two buttons, which makes the horizontal and the vertical arrangement easy
  // to compare.
  const icon = <IconFont name="AutoSave" size={pxToDp(24)} color={colors.colorPrimary} />
  // A font style for three of the buttons. The first label spreads it as well and then adds its
  // own alignment and extra height, which is why those stand after the spread.
  const title = mediumFont(pxToDp(14), colors.colorTextMain)
  // The parts are drawn as one label, so the spaces between them have to be inside the texts. Only
  // the two parts with onAction are meant to answer a touch.
  const terms = [
    { text: 'I have read and agree to the ', color: colors.colorTextNormal },
    { text: 'Terms and Conditions', color: colors.colorPrimary, onAction: ignore },
    { text: ' and the ', color: colors.colorTextNormal },
    { text: 'Privacy Policy.', color: colors.colorPrimary, onAction: ignore },
  ]
  return (
    <>
      <Specimen title="VXButton: filled, with an icon, stacked, title first" inRow>
        <VXButton
          text="Save now"
          style={[styles.filled, { backgroundColor: colors.colorPrimary }]}
          iSizeTFont={mediumFont(pxToDp(14), '#FFFFFF')}
          pressedAlpha={0.6}
          onAction={ignore}
        />
        <VXButton title="Auto save" iconFont={icon} iSizeTFont={title} onAction={ignore} />
        <VXButton title="Auto save" iconFont={icon} align="vertical" iSizeTFont={title} onAction={ignore} />
        <VXButton title="More" iconFont={<IconFont name="right" />} arrange="title->image" iSizeTFont={title} />
      </Specimen>
      <Specimen title="VXLabel: a text, words that can be touched">
        <VXLabel text="Earn up to 18% a year" style={{ ...title, textAlign: 'left', extraHei: 8 }} />
        <VXLabel style={{ textAlign: 'left', fontSize: pxToDp(12), lineSpacing: 2 }}>{terms}</VXLabel>
      </Specimen>
      <Specimen title="VXImage: loading, without an address" inRow>
        <VXImage url="https://static.kovalo.example/savings/goal.png" isHasIndicator style={styles.picture} />
        <VXImage style={[styles.picture, { backgroundColor: colors.colorBackgroundGray }]} />
      </Specimen>
      <Specimen title="VXRow and VXColumn">
        <VXRow style={{ justifyContent: 'space-between' }} onAction={ignore}>
          <Text color="colorTextMain">Interest today</Text>
          <Text color="colorSuccess">+ ₦32.18</Text>
        </VXRow>
        <VXColumn>
          <Text color="colorTextMain">One</Text>
          <Text color="colorTextMain">above the other</Text>
        </VXColumn>
      </Specimen>
      <Specimen title="VXBottomPopBox" inRow>
        <Button size="large" type="secondary" title="Open the sheet" onPress={() => setIsOpen(true)} />
      </Specimen>
      <VXBottomPopBox visible={isOpen} fixHei={pxToDp(280)} autoHideCb={setIsOpen} closeCb={setIsOpen}>
        <VXLabel text="Choose a plan" style={mediumFont(pxToDp(16))} />
      </VXBottomPopBox>
    </>
  )
}

/**
 * Declared after the component, which works because the styles are read only when CompactSet
 * renders, and by then the module has been evaluated.
 */
const styles = VXStyleSheet.create({
  filled: { height: 44, paddingHorizontal: 24, borderRadius: 12 },
  picture: { width: 96, height: 64, borderRadius: 8, overflow: 'hidden' },
})
