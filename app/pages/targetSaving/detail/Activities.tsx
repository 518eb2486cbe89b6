/*
 * Shows the history of a savings target, either as a short block on a detail page or as a full
 * paged screen. An `ActivityKind` picks one entry of `KINDS`, which fixes the title, the route,
 * the service call and the row layout together. `readActivities` runs the picked call and turns
 * its rows into `UIFooterModel` objects. The full screen calls it through its paged loader,
 * whereas the block is handed a `Load` owned by its page and makes no request until somebody
 * retries.
 */
import type { Navigation } from 'app/bridge'
import { EmptyPage, LoadFailed, PagedList } from 'app/components'
import { FormCard, SavingsPage } from 'app/components/savings'
import { type Load, usePagedRows } from 'app/request'
import { dateFmt, nn_str, numberFont, ok_str, VXModel } from 'app/utils'
import { Box, Flex, px, Separator, Text } from 'design-kit'
import { Fragment } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BlockTitle } from '../components/parts'
import { TargetPicture } from '../components/pictures'
import { getOperationLog, getPublicTargetLog } from '../service'

/** One line of the history of a target, or of all members of a public one. */
export class UIFooterModel extends VXModel {
  /**
   * The full screen uses this as the list key, so two rows of one list must not share an id there.
   */
  id = nn_str(this.data.id)
  /** Only for the member's own target. */
  operationActivity = ok_str(this.data, 'operationActivity')
  /** Only for a public target: the picture of the member who did it. */
  icon = ok_str(this.data, 'icon')
  showContent = ok_str(this.data, 'showContent')
  time = dateFmt(nn_str(this.data.createTime))
}

/**
 * Both layouts take the same props, so `KINDS[kind].Row` can be rendered without knowing which
 * kind it is.
 */
type RowProps = { row: UIFooterModel }

/**
 * Here `showContent` is the short figure on the right and `operationActivity` is the sentence. In
 * `PublicRow` it is `showContent` that carries the sentence, so the two layouts can't be swapped.
 */
const OwnRow = ({ row }: RowProps) => (
  <Box gap="spacingX2" paddingVertical="spacingX6">
    <Flex gap="spacingX6" alignItems="flex-start">
      <Text variant="fontT2" color="colorTextMain" flex={1}>
        {row.operationActivity}
      </Text>
      <Text color="colorTextMain" style={numberFont(px(12))}>
        {row.showContent}
      </Text>
    </Flex>
    <Text variant="fontT2" color="colorTextAssist">
      {row.time}
    </Text>
  </Box>
)

/**
 * The radius of 12 is half of the size of 24, which makes the picture round. The fixed width of
 * the time column keeps the sentences of all rows equally wide.
 */
const PublicRow = ({ row }: RowProps) => (
  <Flex gap="spacingX4" paddingVertical="spacingX6">
    <TargetPicture uri={row.icon} size={24} radius={12} />
    <Text variant="fontT2" color="colorTextMain" flex={1}>
      {row.showContent}
    </Text>
    <Text variant="fontT2" color="colorTextAssist" textAlign="right" width={px(82)}>
      {row.time}
    </Text>
  </Flex>
)

/** What the member did on a target, or what all members did on a public one. */
const KINDS = {
  own: { title: 'History', route: 'TargetSavingTargetActivities', ask: getOperationLog, Row: OwnRow },
  public: { title: 'Activities', route: 'PublicTargetActivities', ask: getPublicTargetLog, Row: PublicRow },
} as const

/**
 * These names must stay equal to the keys of `KINDS`, because the code indexes it with them.
 */
export type ActivityKind = 'own' | 'public'

/**
 * `tsId` means the member's own target for `own` and the public target for `public`. An answer
 * without a list becomes an empty array, while a rejected request passes on to the caller's
 * loader, which can then show its failure.
 */
export async function readActivities(kind: ActivityKind, query: { tsId: string; pageNum: number; pageSize: number }) {
  const { data } = await KINDS[kind].ask(query)
  return (data?.list ?? []).map(row => UIFooterModel.init(row))
}

interface LatestActivitiesProps {
  navigation: Navigation
  kind: ActivityKind
  tsId: string
  load: Load<UIFooterModel[]>
}

/** The block of a detail page; nothing without rows. */
export function LatestActivities({ navigation, kind, tsId, load }: LatestActivitiesProps) {
  // The capital letter matters: JSX treats a lower-case `row` as a built-in element and not as
  // this component.
  const { Row, route } = KINDS[kind]
  const { data: rows = [], hasFailed, reload } = load
  // No rows and no failure covers both a first load under way and a target without history. After
  // a failure the card stays so that the retry is reachable, and rows that are still held appear
  // below it.
  if (rows.length === 0 && !hasFailed) return null
  return (
    <FormCard paddingBottom="spacingNull">
      <BlockTitle title="Latest Activities" onPress={() => navigation.navigate(route, { tsId })} />
      {hasFailed && <LoadFailed onRetry={reload} style={{ marginTop: px(8), marginBottom: px(16) }} />}
      {rows.map((row, index) => (
        <Fragment key={`${row.id} ${index}`}>
          {index > 0 && <Separator thin />}
          <Row row={row} />
        </Fragment>
      ))}
    </FormCard>
  )
}

/**
 * The params are optional, so `ActivityPage` has to cope with a route opened without a `tsId`.
 */
interface Props {
  navigation: Navigation
  route: { params?: { tsId?: string } }
}

/**
 * `kind` comes after the spread, so a prop of the same name can't replace it. The names of this
 * screen and the next one match the `route` values in `KINDS`.
 */
export const TargetSavingTargetActivities = (props: Props) => <ActivityPage {...props} kind="own" />

/** Its `tsId` is the public target's id. */
export const PublicTargetActivities = (props: Props) => <ActivityPage {...props} kind="public" />

function ActivityPage({ navigation, route, kind }: Props & { kind: ActivityKind }) {
  const tsId = route.params?.tsId ?? ''
  const { title, Row } = KINDS[kind]
  const { bottom } = useSafeAreaInsets()
  // Without a `tsId` the loader answers with no rows and sends no request, so the empty page
  // appears. It passes on rows without a total, which is why the end of the list has to be judged
  // by the pages themselves.
  const list = usePagedRows(
    async ({ pageNum, pageSize }) => ({ rows: tsId ? await readActivities(kind, { tsId, pageNum, pageSize }) : [] }),
    { key: tsId, pageSize: 20, end: 'shortPage', dropsWhileBusy: true, keepsFresh: true },
  )
  return (
    <SavingsPage isWhite isNotUseScroll navigation={navigation} title={title} viewStyle={{ paddingHorizontal: 0 }}>
      <Separator thin />
      <PagedList
        list={list}
        empty={<EmptyPage title="No activities yet" />}
        endText="- End -"
        keyExtractor={row => row.id}
        renderItem={({ item }) => (
          <Box paddingHorizontal="spacingX8">
            <Row row={item} />
            <Separator thin />
          </Box>
        )}
        onEndReachedThreshold={0.3}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </SavingsPage>
  )
}
