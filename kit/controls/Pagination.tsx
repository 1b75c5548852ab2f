/*
 * Shows one Pagination for each counter style, and a fifth with five pages and no style given. The
 * first four share the page facet, so turning a page in one moves them all and the text above; the
 * fifth keeps its own chapter.
 */
import { Pagination, Typography, type PaginationCounterStyle } from '@pallix/ui'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'

/**
 * The satisfies check rejects a misspelt style when compiling.
 */
const styles = [
  'indices-list',
  'index-counter',
  'index-counter-no-border',
  'hide-counter',
] satisfies PaginationCounterStyle[]

/** All ways to show where one is among twelve pages, and a book of five. */
export default function Paginations() {
  const [page, setPage] = useFacetState(5)
  const [chapter, setChapter] = useFacetState(1)
  return (
    <Ground>
      <Typography type="body">{useFacetMap((page) => `Page ${page}`, [], [page])}</Typography>
      {styles.map((style) => (
        <Pagination
          key={style}
          counterStyle={style}
          totalPages={12}
          currentPage={page}
          onChange={setPage}
        />
      ))}
      <Pagination totalPages={5} currentPage={chapter} onChange={setChapter} unlockMaxWidth />
    </Ground>
  )
}
