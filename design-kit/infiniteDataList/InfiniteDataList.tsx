import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Loading } from '../feedback/Loading'
import { Toast, type ToastHandle } from '../feedback/Toast'
import { px } from '../helpers'
import { SearchBar } from '../input/SearchBar'
import { FlashList, type FlashListProps, type FlashListRef } from '../list/FlashList'
import { Box } from '../primitives'
import { useLatest } from '../useLatest'
import { DataListEmpty, type DataListEmptyProps, EmptyContent } from './DataListEmpty'
import { type PageRequest, type Paging, usePageRequests } from './usePageRequests'

export type InfiniteDataListHandle = {
  /** Loads the list anew with these request parameters, under a loading toast. */
  refreshByParent: (params?: PageRequest) => void
}

/** Stands before the rows of a list with a header of its own. */
type HeaderMarker = { itemType: 'topSelection'; [keyField: string]: string }

type OwnProps<Row, Reply> = Paging<Reply> &
  Pick<DataListEmptyProps, 'emptyImage' | 'emptyMsg' | 'emptyContainerStyle'> & {
    ref?: Ref<InfiniteDataListHandle>
    renderItem: (row: Row, index: number) => ReactElement | null
    /** The name of the field that tells rows apart. */
    keyExtractor: string
    /** Puts a row before all others, which stays at the top while the list scrolls; `renderStickHeader` draws it. */
    stickHeader?: boolean
    renderStickHeader?: () => ReactElement
    showSearchBar?: boolean
    /** The request's field for the text of the search bar. */
    searchValueKey?: string
    /** Called after each reload that the parent asked for, whatever its outcome. */
    afterQuery?: () => void
  }

export type InfiniteDataListProps<Row, Reply> = OwnProps<Row, Reply> &
  Omit<
    FlashListProps<Row | HeaderMarker>,
    keyof OwnProps<Row, Reply> | 'data' | 'ListFooterComponent' | 'refreshing' | 'onRefresh' | 'onEndReached'
  >

const PageLoader = () => (
  <Box alignItems="center" justifyContent="center">
    <Loading color="#fff" />
  </Box>
)

/** A list that loads page by page as it is scrolled, and anew when it is pulled down. */
export function InfiniteDataList<Row extends object, Reply = unknown>({
  ref,
  service,
  queryPageParams,
  responseDataKeys,
  haveNext,
  renderItem,
  keyExtractor,
  stickHeader = false,
  renderStickHeader,
  showSearchBar = false,
  searchValueKey,
  afterQuery,
  emptyImage,
  emptyMsg,
  emptyContainerStyle,
  ...listProps
}: InfiniteDataListProps<Row, Reply>) {
  const paging = { service, queryPageParams, responseDataKeys, haveNext }
  const { rows, isFirstPage, isLoadingMore, loadPage, reload, loadNext } = usePageRequests<Row, Reply>(paging)
  const [searchText, setSearchText] = useState('')
  const [refreshing, setRefreshing] = useState(false)
  const latestAfterQuery = useLatest(afterQuery)

  useEffect(() => {
    loadPage({ reload: true })
  }, [])

  const loader = useRef<{ toast?: ToastHandle; waiting: number }>({ waiting: 0 })
  const hideLoader = () => {
    loader.current.toast?.hide()
    loader.current.toast = undefined
  }
  useEffect(() => hideLoader, [])

  const searched = (text: string) => (showSearchBar && searchValueKey ? { [searchValueKey]: text } : {})

  function refreshByParent({ cb, ...params }: PageRequest = {}) {
    const current = loader.current
    current.waiting++
    if (!current.toast) current.toast = Toast.middle({ content: <PageLoader />, duration: Toast.INFINITY })
    const onHandled = () => {
      if (--current.waiting === 0) hideLoader()
      if (cb) cb()
      else latestAfterQuery.current?.()
    }
    loadPage({ reload: true, ...params, ...searched(searchText), cb: onHandled })
  }
  useImperativeHandle(ref, () => ({ refreshByParent }))

  function refresh(params: PageRequest = {}) {
    setRefreshing(true)
    reload({ ...params, cb: () => setRefreshing(false) })
  }
  function search(text: string) {
    setSearchText(text)
    refresh(searched(text))
  }

  const list = useRef<FlashListRef<Row | HeaderMarker>>(null)
  // A new first row means a new list, which starts at the top. Further pages keep the first row and the scroll position.
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [rows[0]])

  const marker = { itemType: 'topSelection', [keyExtractor]: 'stick-header' } as HeaderMarker
  const data: (Row | HeaderMarker)[] = stickHeader ? [marker, ...rows] : rows

  return (
    <Box flex={1}>
      {showSearchBar && (
        <Box paddingHorizontal="spacingX8" paddingVertical="spacingX4">
          <SearchBar value={searchText} onChange={setSearchText} onSearch={search} onClean={() => search('')} />
        </Box>
      )}
      {isFirstPage ? (
        <Box flex={1} alignItems="center" justifyContent="center">
          <Loading />
        </Box>
      ) : data.length === 0 ? (
        <DataListEmpty
          emptyImage={emptyImage}
          emptyMsg={emptyMsg}
          emptyContainerStyle={emptyContainerStyle}
          refreshing={refreshing}
          onRefresh={() => refresh()}
        />
      ) : (
        <FlashList
          ref={list}
          stickyHeaderIndices={stickHeader ? [0] : undefined}
          {...listProps}
          data={data}
          keyExtractor={(row, index) => String((row as Record<string, unknown>)[keyExtractor] ?? index)}
          getItemType={(_, index) => (stickHeader && index === 0 ? 'header' : 'row')}
          renderItem={({ item, index }) =>
            stickHeader && index === 0
              ? (renderStickHeader?.() ?? null)
              : renderItem(item as Row, index - Number(stickHeader))
          }
          refreshing={refreshing}
          onRefresh={() => refresh()}
          onEndReached={loadNext}
          ListFooterComponent={
            <>
              {rows.length === 0 && (
                <Box style={{ paddingTop: px(80) }}>
                  <EmptyContent emptyImage={emptyImage} emptyMsg={emptyMsg} />
                </Box>
              )}
              {isLoadingMore && (
                <Box alignItems="center" padding="spacingX8">
                  <Loading />
                </Box>
              )}
            </>
          }
        />
      )}
    </Box>
  )
}
