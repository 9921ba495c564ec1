cd /work/main; DEBUG_PRINT_LIMIT=0 npx jest -w 1 "$@" --testTimeout 90000 2>&1 | grep -vE "^\s+at |console.log|^\s*$|prettyDOM" | cut -c1-330
