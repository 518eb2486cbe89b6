/*
 * Draws a titled row of icon and caption pairs with an arrow between neighbours, so three steps
 * get two arrows. Step titles also serve as React keys and must therefore differ within one list.
 */
import { AdaptStyleSheet, mediumFont } from 'app/utils'
import { Box, Flex, px, Text } from 'design-kit'
import { Fragment } from 'react'
import { Image } from 'react-native'
import { SvgIcon } from '../../shared/components'

/** The steps of an application, side by side. */
export function PreApplyStepsCard({ title, steps }: { title: string; steps: { title: string; icon: string }[] }) {
  // The arrow is a sibling of the step boxes, not part of one. The boxes can then share the
  // remaining width equally, whatever the length of their captions.
  return (
    <Box
      margin="spacingX8"
      padding="spacingX6"
      gap="spacingX6"
      borderRadius="borderRadiusX8"
      backgroundColor="colorBackgroundWhite"
    >
      <Text accessibilityRole="header" color="colorTextMain" style={styles.title}>
        {title}
      </Text>
      <Flex alignItems="flex-start">
        {steps.map((step, index) => (
          <Fragment key={step.title}>
            {index > 0 && <SvgIcon name="arrowIcon" size={px(12)} style={styles.arrow} />}
            <Box flex={1} alignItems="center" gap="spacingX3">
              <Image source={{ uri: step.icon }} resizeMode="contain" style={styles.icon} />
              <Text color="colorTextNormal" style={styles.step}>
                {step.title}
              </Text>
            </Box>
          </Fragment>
        ))}
      </Flex>
    </Box>
  )
}

/**
 * The arrow's margin centres it on the icon: 14 above, 12 for the arrow and 14 below make 40.
 */
const styles = AdaptStyleSheet.create({
  title: { ...mediumFont(14), lineHeight: 20, textAlign: 'center' },
  arrow: { marginTop: 14 },
  icon: { width: 40, height: 40 },
  step: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
})
