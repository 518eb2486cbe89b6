/*
 * Shows whole page frames inside the showcase, each in a box of fixed height so that a frame meant
 * for a screen fits between the other specimens. The frames share the same words and the same
 * submit button, which leaves the frame as the only difference. One flag drives the loader of the
 * first PageContainer; PageLoading is started by a call and ends by its own duration.
 */
import { VXNormalPage } from 'app/components'
import { pxToDp } from 'app/utils'
import { Box, Button, LinearGradient, PageContainer, PageLoading, Text, useTheme } from 'design-kit'
import { useState } from 'react'
import { Specimen } from '../Specimen'

/**
 * Given to the back and submit handlers, so that pressing them does not leave the showcase.
 */
const ignore = () => {}
/**
 * A single element reused as content; it can live outside the component because it names its
 * colour by token and needs no hook.
 */
const words = (
  <Text color="colorTextMain" lineHeight={pxToDp(20)}>
    The content of the page stands between its bar and its foot.
  </Text>
)
/**
 * A function and not an element, because navigatorBottom expects something to render. VXNormalPage
 * takes an element instead, so there it is called on the spot.
 */
const submit = () => <Button block title="Submit" onPress={ignore} />

export function Frames() {
  const { colors } = useTheme()
  // Reaches only the first PageContainer; the one with the gradient has no loading prop.
  const [loading, setLoading] = useState(false)
  // Starts the loader from a button outside the frame it covers.
  const block = () => {
    setLoading(true)
    // Takes the loader away after 2000 ms, the same time that PageLoading gets as its duration, so
    // the two can be compared.
    setTimeout(() => setLoading(false), 2000)
  }
  return (
    <>
      <Specimen title="PageContainer">
        <Box height={320} borderWidth={1} borderColor="colorSeparateLine">
          <PageContainer
            useScroll
            loading={loading}
            navigatorBar={{ title: 'Contact details', onBack: ignore }}
            navigatorBottom={{ render: submit }}
          >
            {words}
          </PageContainer>
        </Box>
      </Specimen>
      <Specimen title="PageContainer: with a gradient">
        <Box height={200} overflow="hidden" borderWidth={1} borderColor="colorSeparateLine">
          <PageContainer
            navigatorBar={{ title: 'Your offer', isLinearGradient: true, onBack: ignore }}
            linearGradient={{ colors: [colors.colorPrimarySecondary, colors.colorBackgroundWhite] }}
          >
            <Box padding="spacingX8">{words}</Box>
          </PageContainer>
        </Box>
      </Specimen>
      <Specimen title="Blocking loaders" inRow>
        <Button size="large" type="secondary" title="PageContainer, 2 s" onPress={block} />
        <Button
          size="large"
          type="secondary"
          title="PageLoading, 2 s"
          onPress={() => PageLoading.show({ maskVisible: true, duration: 2000 })}
        />
      </Specimen>
      <Specimen title="VXNormalPage: with data, busy, without data">
        <Box height={280} borderWidth={1} borderColor="colorSeparateLine">
          <VXNormalPage
            title="Lockora"
            navBgColor={colors.colorBackgroundWhite}
            bottomBgColor={colors.colorBackgroundWhite}
            bottomView={<Box padding="spacingX6">{submit()}</Box>}
          >
            <Box paddingVertical="spacingX8">{words}</Box>
          </VXNormalPage>
        </Box>
        <Box height={160} borderWidth={1} borderColor="colorSeparateLine">
          <VXNormalPage title="Lockora" hudStatus={5} isNotGetData />
        </Box>
        <Box height={420} borderWidth={1} borderColor="colorSeparateLine">
          <VXNormalPage title="Lockora" isNotGetData />
        </Box>
      </Specimen>
      <Specimen title="LinearGradient">
        <LinearGradient
          colors={[colors.colorPrimary, colors.colorSuccess]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 1 }}
          style={{ height: 80, borderRadius: 12 }}
        />
      </Specimen>
    </>
  )
}
