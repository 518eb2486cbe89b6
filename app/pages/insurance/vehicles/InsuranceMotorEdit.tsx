import RNBridge, { type Navigation } from 'app/bridge'
import { withPageLoading } from 'app/bridge/hostLoader'
import { FormCard } from 'app/components/savings'
import { dataOf, isLeftToHost, useLoad } from 'app/request'
import { useOneAtATime, usePause } from 'app/utils'
import { Toast } from 'design-kit'
import { memo, useReducer, useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'
import { InsurancePage } from '../components/InsurancePage'
import { MainButton } from '../components/parts'
import { editVehicleInfo, vehicleConfigInfo } from '../service'
import type { PIMotorEditItem } from './items'
import { buildForm, PIMotorDetailModel } from './model'
import { PIViewEdit } from './PIViewEdit'

/** How long the success shows before the page is left, in ms. */
const SUCCESS_SHOWS = 2000

function Section({ items, redraw }: { items: PIMotorEditItem[]; redraw: () => void }) {
  // The items change in place, which a memoised section would not see.
  'use no memo'
  return (
    <FormCard paddingVertical="spacingX1">
      {items.map(item => (
        <PIViewEdit key={item.title} item={item} isLastRow={item === items.at(-1)} refreshSuper={redraw} />
      ))}
    </FormCard>
  )
}

/** A section in which nothing can be changed is not drawn anew for each key. */
const FixedSection = memo(Section)

export default function InsuranceMotorEdit({
  navigation,
  route,
}: {
  navigation: Navigation
  route: { params?: { data?: object } }
}) {
  // The form's items change in place, which a memoised page would not see.
  'use no memo'
  const { run } = useOneAtATime()
  const pause = usePause()
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  const scrollRef = useRef<ScrollViewInstance>(null)
  const load = useLoad(async () =>
    buildForm(PIMotorDetailModel.init(route.params?.data), dataOf(await vehicleConfigInfo()).areaList),
  )
  const form = load.data

  function submit() {
    if (!form) return
    // Only rows of the first section can be wrong.
    if (form.onCheckSubmitError()) {
      redraw()
      return scrollRef.current?.scrollTo({ y: 0 })
    }
    run(async () => {
      await withPageLoading(() => editVehicleInfo(form.body()))
      Toast.success({ content: 'Submitted successfully' })
      await pause(SUCCESS_SHOWS)
      RNBridge.pop(navigation)
    }).catch(error => isLeftToHost(error) || Toast.failed({ content: 'Submitted fail' }))
  }

  const foot = form && <MainButton title="Submit" disabled={!form.onCheckSubmitStatus()} onPress={submit} />
  return (
    <InsurancePage title="Edit Vehicle" {...{ navigation, load, foot, scrollRef }}>
      {form?.groups.map(({ items }) => {
        const Kind = items.every(item => item.isDisable) ? FixedSection : Section
        return <Kind key={items[0]?.title} items={items} redraw={redraw} />
      })}
    </InsurancePage>
  )
}
