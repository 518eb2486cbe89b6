/*
 * Shows the saved vehicles as cards of which one can be marked, and offers editing, deleting and
 * adding. The loaded records become models that carry the navigation, which the Edit button of a
 * card needs. The page keeps just the id of the marked vehicle and finds the vehicle itself in the
 * current rows; whenever that result changes, an effect hands its raw record to the page that
 * opened this one. Choosing and deleting go through the same `run`.
 */
import RNBridge, { type Navigation } from 'app/bridge'
import { logClickEvent, logViewEvent } from 'app/bridge/analytics'
import { withPageLoading } from 'app/bridge/hostLoader'
import { EmptyPage, PagedList } from 'app/components'
import { FormCard, PageFoot, SavingsPage } from 'app/components/savings'
import { toastFailure, usePagedRows } from 'app/request'
import { isFastClick, useOneAtATime, usePause } from 'app/utils'
import { Box, Flex, IconFont, px, Separator, Text, useTheme } from 'design-kit'
import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { MainButton } from '../components/parts'
import { fullName } from '../rules'
import { deleteVehicleInfo, getVehiclePage } from '../service'
import type { ProductParams, Vehicle } from '../types'
import { PIMotorDetailModel } from './model'

const TextButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.action}>
    <Text variant="fontT3" color="colorPrimary">
      {title}
    </Text>
  </Pressable>
)

/**
 * Selecting and deleting come from the page, as they change its state, whereas Edit uses the
 * model's own `on_edit`.
 */
interface CardProps {
  vehicle: PIMotorDetailModel
  isSelected: boolean
  onSelect: () => void
  onDelete: () => void
}

function VehicleCard({ vehicle, isSelected, onSelect, onDelete }: CardProps) {
  const { colors } = useTheme()
  return (
    <FormCard paddingBottom="spacingX0_5">
      <Pressable accessibilityRole="radio" aria-checked={isSelected} onPress={onSelect}>
        <Flex gap="spacingX6" marginBottom="spacingX6">
          <Box flex={1} gap="spacingX2">
            <Text variant="fontT4_M" color="colorTextMain">
              {vehicle.registrationNo}
            </Text>
            <Text variant="fontT2" color="colorTextNormal" numberOfLines={1}>
              {`${fullName(vehicle)} | ${vehicle.vehicleMake} (${vehicle.vehicleModel})`}
            </Text>
          </Box>
          <IconFont name={isSelected ? 'CircleFill' : 'CircleOutline'} size={px(20)} color={colors.colorPrimary} />
        </Flex>
      </Pressable>
      <Separator />
      <Flex>
        <TextButton title="Edit" onPress={vehicle.on_edit} />
        <Box width={1} height={px(12)} backgroundColor="colorPrimary" />
        <TextButton title="Delete" onPress={onDelete} />
      </Flex>
    </FormCard>
  )
}

interface Props {
  navigation: Navigation
  route: {
    params?: ProductParams & {
      vehicleId?: number
      /** Gets the selected vehicle after each load, choice and deletion, changed or not. */
      onSelectCallback?: (vehicle: Vehicle) => void
    }
  }
}

/** How long the new mark shows before the page is left, in ms. */
const CHOICE_SHOWS = 500

export default function InsuranceMotorSelect({ navigation, route }: Props) {
  // The product's code and name are not used for the list; they are passed on when a vehicle is
  // added.
  const { insuranceCode, insuranceName, vehicleId, onSelectCallback } = route.params ?? {}
  const { run } = useOneAtATime()
  const pause = usePause()
  // The route gives just the starting value. Later choices live in this state.
  const [selectedId, setSelectedId] = useState(vehicleId)
  const vehicles = usePagedRows(
    async ({ pageNum, pageSize }) => {
      // A reply without `data` counts as a page with no rows.
      const { data = [] } = await getVehiclePage(pageNum, pageSize)
      return { rows: data.map(record => PIMotorDetailModel.init(record, navigation)) }
    },
    { pageSize: 1000, end: 'shortPage', keepsFresh: true },
  )
  const { rows } = vehicles
  // Stays `undefined` until the rows are loaded, and also when the id is not among them.
  const selected = selectedId ? rows.find(({ id }) => id === selectedId) : undefined
  // Calls the latest callback without being a dependency of the effect, so a new function from the
  // opener does not cause another report.
  const report = useEffectEvent((vehicle: Vehicle) => onSelectCallback?.(vehicle))

  useEffect(() => logViewEvent('CarInformationList'), [])
  // Compares objects, not ids: a reload builds new models, so the same vehicle is reported again
  // with its fresh record. With nothing selected there is no call.
  useEffect(() => {
    if (selected) report(selected.data)
  }, [selected])

  const choose = (id: number) =>
    run(async () => {
      // Comes before the pause so that the new mark is drawn and the effect reports the vehicle
      // while the page is still mounted.
      setSelectedId(id)
      await pause(CHOICE_SHOWS)
      RNBridge.pop(navigation)
    })

  function remove(id: number) {
    // The next card moves up under the finger, and nothing asks before it is deleted too.
    if (isFastClick()) return
    logClickEvent('CarInformationList_Delete', 'InsuranceElementClick')
    run(async () => {
      // The card is taken off the list after the server has answered, so it does not vanish when
      // the request fails.
      await withPageLoading(() => deleteVehicleInfo(id))
      const kept = rows.filter(vehicle => vehicle.id !== id)
      vehicles.setRows(kept)
      // Deleting the marked vehicle moves the mark to the first one left. With ids 4, 7 and 9 and
      // 7 marked, deleting 7 marks 4, while deleting 9 leaves 7 marked. After the last vehicle the
      // id becomes `undefined`.
      if (id === selectedId) setSelectedId(kept[0]?.id)
    }).catch(error => {
      toastFailure(error)
      // It may be gone all the same.
      vehicles.doubt()
      return vehicles.refresh()
    })
  }

  function add() {
    if (isFastClick()) return
    logClickEvent('CarInformationList_Add', 'InsuranceElementClick')
    // `isAdd` goes along with the product, whose code and name the opened page gets from here.
    navigation.push('MotorInsurancePreview', { insuranceCode, insuranceName, isAdd: true })
  }

  return (
    <SavingsPage
      isNotUseScroll
      navigation={navigation}
      title="Change"
      load={vehicles}
      bottomView={
        <PageFoot>
          <MainButton title="Add" onPress={add} />
        </PageFoot>
      }
    >
      <PagedList
        list={vehicles}
        empty={<EmptyPage title="No saved vehicles" />}
        endText={rows.length < 10 ? '' : '- End -'}
        extraData={selectedId}
        showsVerticalScrollIndicator={false}
        onEndReachedThreshold={0.3}
        renderItem={({ item }) => (
          <VehicleCard
            vehicle={item}
            isSelected={item.id === selectedId}
            onSelect={() => void choose(item.id)}
            onDelete={() => remove(item.id)}
          />
        )}
      />
    </SavingsPage>
  )
}

/**
 * `flex: 1` gives Edit and Delete equal widths on either side of the thin divider.
 */
const styles = StyleSheet.create({
  action: { flex: 1, height: px(44), alignItems: 'center', justifyContent: 'center' },
})
