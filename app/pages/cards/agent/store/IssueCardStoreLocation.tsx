/*
 * Lets the agent mark the shop's position on a map, by tapping it or by asking the phone. Both
 * ways put the result in `chosen`, which takes precedence over the position from the route and
 * also marks an unsaved change. Saving sends the two coordinates through `useSaveStore`, and
 * leaving with an unsaved change asks first.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { logClickEvent } from 'app/bridge/analytics'
import { useBackHandler } from 'app/bridge/back'
import { Card } from 'app/components'
import { MapView, type Position } from 'app/platform/MapView'
import { useOneAtATime } from 'app/utils'
import { Box, Button, Glyph, Modal } from 'design-kit'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { AgentPage } from '../components/AgentPage'
import { Hint, StorePicture, Tap, Warning } from '../components/parts'
import { LagosLocation, pictureOf } from '../constants'
import { positionOf } from './model'
import { useSaveStore } from './useSaveStore'

const logClick = (element: string) => logClickEvent(element, 'IssueCardStoreLocationClick')

/** Rejects also when the host's answer holds no position: 0 and 0 would wipe the shop's. */
async function devicePosition() {
  // The host gives the coordinates as strings, and any of them may be missing.
  const { entry } = await RNBridge.nativeBridge<Partial<Record<keyof Position, string>>>({
    group: 'location',
    id: 'get',
  })
  const latitude = Number.parseFloat(entry?.latitude ?? '')
  const longitude = Number.parseFloat(entry?.longitude ?? '')
  // One check covers both numbers, since a NaN in either makes the sum NaN. With a latitude of
  // '6.5' and no longitude, 6.5 + NaN is not finite and the function throws. `positionOf` then
  // turns down the pair 0 and 0.
  const position = Number.isFinite(latitude + longitude) && positionOf({ latitude, longitude })
  if (!position) throw new Error('The phone has no position')
  return position
}

export default function IssueCardStoreLocation({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: Partial<Position> }
}) {
  const stored = positionOf(route.params ?? {})
  // Stays undefined until the agent taps the map or the phone is located, which is how `onBack`
  // knows whether there is anything to lose.
  const [chosen, setChosen] = useState<Position>()
  // Held apart from `chosen`, so a tap moves just the pin, while locating moves the map as well.
  // Lagos is the start when no position is stored.
  const [center, setCenter] = useState(stored ?? LagosLocation)
  const [hasNoSignal, setHasNoSignal] = useState(false)
  const [showsTip, setShowsTip] = useState(true)
  const locating = useOneAtATime()
  const { save, isSaving, isSaved } = useSaveStore(navigation)
  // Undefined when there is neither a new nor a stored position; the Save button is then disabled.
  const position = chosen ?? stored

  function locate() {
    logClick('Location')
    locating.run(devicePosition).then(
      found => {
        // A run that brings no position leaves the pin, the map and the notice as they were.
        if (!found) return
        setHasNoSignal(false)
        setChosen(found)
        setCenter(found)
      },
      () => setHasNoSignal(true),
    )
  }

  function savePosition() {
    logClick('Save')
    if (position) void save({ latitude: position.latitude, longitude: position.longitude })
  }

  function onBack() {
    // A position that was merely stored, or has just been saved, lets the agent leave without a
    // question.
    if (!chosen || isSaved) return RNBridge.pop(navigation)
    Modal.confirm({
      title: 'Attention Please',
      content: 'Please save your store address.',
      okText: 'Save',
      // Does not leave the page itself, so the choice stays on the map if saving fails.
      onOk() {
        logClick('Attention_Please_Save')
        savePosition()
      },
      // Cancel here means leaving without saving, not staying on the page.
      onCancel() {
        RNBridge.pop(navigation)
        logClick('Attention_Please_Cancel')
      },
    })
  }
  // The same handler serves the header's back button, so both ways out ask the same question.
  useBackHandler(navigation, onBack)

  return (
    <AgentPage
      isFixed
      isWhite
      title="Shop Location"
      onBack={onBack}
      notice={
        hasNoSignal && (
          <Box backgroundColor="colorAssistBackground" paddingHorizontal="spacingX8" paddingVertical="spacingX4">
            <Warning color="colorAssist">Your position could not be found. Turn on location, or tap the map.</Warning>
          </Box>
        )
      }
      foot={<Button block title="Save" disabled={!position} loading={isSaving} onPress={savePosition} />}
    >
      <MapView
        style={StyleSheet.absoluteFill}
        center={center}
        pin={position}
        pinPicture={pictureOf('pin')}
        redrawsPin={locating.isRunning}
        onPick={setChosen}
      />
      <Box
        position="absolute"
        left={0}
        right={0}
        bottom={0}
        padding="spacingX8"
        gap="spacingX6"
        pointerEvents="box-none"
      >
        <Tap accessibilityLabel="Use my position" onPress={locate} style={{ alignSelf: 'flex-end' }}>
          <Card padding="spacingX5" borderRadius="borderRadiusX12" opacity={locating.isRunning ? 0.5 : 1}>
            <StorePicture name="locate" width={24} height={24} />
          </Card>
        </Tap>
        {showsTip && (
          <Card gap="spacingX6" flexDirection="row" alignItems="center" padding="spacingX6">
            <Hint flex={1} color="colorTextMain">
              Tap the map where your shop is, so that customers can find it.
            </Hint>
            <Tap accessibilityLabel="Close" hitSlop={12} onPress={() => setShowsTip(false)}>
              <Glyph name="close" />
            </Tap>
          </Card>
        )}
      </Box>
    </AgentPage>
  )
}
