// Turns signature files (`package a.b { public class C extends D { method public int f(String); } }`, one declaration a
// line) into Java sources that hold declarations only: what a compiler needs to know of a library that isn't there.
import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';

type Class = {
  packageName: string;
  /** With the classes around it: `Outer.Inner`. */
  name: string;
  modifiers: string;
  kind: string;
  supers: string;
  members: string[];
  constants: string[];
  inner: Class[];
};
type Classes = Map<string, Class>;

const NULLABILITY = /@(?:android\.annotation\.)?(Nullable|NonNull)\b/g;
/** Other annotations say nothing to a compiler; their arguments may hold brackets of their own. */
const ANNOTATION = /@(?!interface|android\.annotation\.N)[\w.]+(\((?:[^()"]|"[^"]*"|\([^()]*\))*\))? ?/g;
const withoutNotes = (line: string) =>
  line
    .replace(/ ?\/\/.*/, '')
    .replace(NULLABILITY, '@android.annotation.$1')
    .replace(ANNOTATION, '')
    .trim();

const groupsOf = (text: string, pattern: RegExp): string[] => {
  const found = text.match(pattern);
  if (!found) throw new Error(`This is no declaration: ${text}`);
  return found.slice(1).map((group) => group ?? '');
};
const lastName = (name: string) => name.slice(name.lastIndexOf('.') + 1);

/** Parts at commas, but not at those inside `Map<K,V>`. */
function split(types: string): string[] {
  const parts = [''];
  let depth = 0;
  for (const letter of types) {
    depth += Number(letter === '<') - Number(letter === '>');
    if (letter === ',' && !depth) parts.push('');
    else parts[parts.length - 1] += letter;
  }
  return parts.map((part) => part.trim()).filter(Boolean);
}

/** `implements A B` in a signature file: types have no blank of their own outside of brackets. */
const withCommas = (supers: string) =>
  supers.replace(
    /(implements|extends) (.*?)(?= implements|$)/g,
    (_, word, types) => `${word} ${types.trim().replace(/(?<![,&]|extends|super) (?!extends|super|&)/g, ', ')}`,
  );

function addMember(line: string, owner: Class): void {
  const [kind = '', text = ''] = groupsOf(line, /^(\w+) (.*);$/);
  if (kind === 'enum_constant') owner.constants.push(...groupsOf(text, /(\w+)$/));
  else if (kind === 'field') {
    const needsValue = /\bfinal\b/.test(text) && !text.includes(' = ');
    owner.members.push(`${text}${needsValue ? ' = null' : ''};`);
  } else {
    const [head = '', parameters = '', rest] = groupsOf(text, /^(.*?)\((.*)\)(.*)$/);
    const signature = `(${split(parameters).map((type, index) => `${type} p${index}`)})${rest}`;
    const hasBody = owner.kind.endsWith('interface') ? /\b(default|static)\b/.test(head) : !/\babstract\b/.test(head);
    if (kind === 'ctor') owner.members.push(`${head.replace(/[\w.]+$/, lastName(owner.name))}${signature} {}`);
    else owner.members.push(`${head}${signature}${hasBody ? ' { throw null; }' : ';'}`);
  }
}

/** Later texts add to the classes of earlier ones. */
function read(texts: string[]): Classes {
  const classes: Classes = new Map();
  let packageName = '';
  let open: Class | undefined;
  for (const raw of texts.flatMap((text) => text.split('\n'))) {
    const line = withoutNotes(raw);
    if (line.startsWith('package ')) packageName = line.split(' ')[1]!;
    else if (line.endsWith('{')) {
      const [modifiers = '', kind = '', name = '', rest = ''] = groupsOf(
        line,
        /^(.*?)(@?interface|class|enum) ([\w.]+)(.*)\{$/,
      );
      const id = `${packageName}.${name}`;
      const { members = [], constants = [] } = classes.get(id) ?? {};
      open = { packageName, name, modifiers, kind, supers: withCommas(rest), members, constants, inner: [] };
      classes.set(id, open);
    } else if (open && /^(ctor|method|field|enum_constant) /.test(line)) addMember(line, open);
  }
  return classes;
}

/** Signature files leave out what a class overrides without changing its signature, and Java misses it there. */
function completeMembers(classes: Classes): void {
  const nameOf = (member: string) => member.match(/(\w+)\(/)?.[1];
  for (const one of classes.values()) {
    if (one.kind !== 'class' || /\babstract\b/.test(one.modifiers)) continue;
    const names = new Set(one.members.map(nameOf));
    let above: Class | undefined = one;
    while (above) {
      const missing = above.members.filter((member) => /\babstract\b/.test(member) && !names.has(nameOf(member)));
      for (const member of above.members) names.add(nameOf(member));
      one.members.push(...missing.map((member) => member.replace('abstract ', '').replace(/;$/, ' { throw null; }')));
      above = classes.get(above.supers.match(/^(?:<.*?>)? extends ([\w.]+)/)?.[1] ?? '');
    }
  }
}

function print({ modifiers, kind, name, supers, members, constants, inner }: Class): string {
  const isEnum = kind === 'enum';
  const head = `${isEnum ? modifiers.replace(/(abstract|final) /, '') : modifiers}${kind} ${lastName(name)}${supers} {`;
  const own = isEnum ? [`${constants};`, ...members.filter((member) => !/\b(valueOf|values)\(/.test(member))] : members;
  return [head, ...own, ...inner.map(print), '}'].join('\n');
}

export function writeJava(texts: string[], folder: string): void {
  const classes = read(texts);
  completeMembers(classes);
  for (const [id, one] of classes)
    if (one.name.includes('.')) classes.get(id.slice(0, id.lastIndexOf('.')))?.inner.push(one);
  for (const one of classes.values()) {
    if (one.name.includes('.')) continue;
    const place = path.join(folder, ...one.packageName.split('.'));
    mkdirSync(place, { recursive: true });
    writeFileSync(path.join(place, `${one.name}.java`), `package ${one.packageName};\n${print(one)}\n`);
  }
}
